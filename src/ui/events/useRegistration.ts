import type { EventRecord } from '@/api/EventRecord';
import { showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { confirm } from '@/ui/dialogs/confirm';
import { attendanceOf, isElsewhere, type Places } from './attendance';

interface Registration {
  event: EventRecord;
  /** The event itself, or one of its parts. */
  about: Places;
  /** Answers with the event or part as it is then. */
  join: () => Promise<Places | undefined>;
  leave: () => Promise<unknown>;
  /** What else is given up by leaving. */
  warning?: string | false;
}

/** The button that registers a member for an event or for a part of one, or takes that back. */
export function useRegistration({ event, about, join, leave, warning }: Registration) {
  const { btn, eventLabels: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const attendance = attendanceOf(about);
  const { waiting, active, isFull } = attendance;
  const [yes, no] = isElsewhere(event) ? [texts.interested, texts.notInterested] : [btn.acceptBtn, btn.cancelEventBtn];
  const takeBack = waiting ? texts.removeFromWaitList : no;
  const label = active ? takeBack : yes;

  const register = async () => {
    const now = attendanceOf({ ...about, ...(await join()) });
    if (now.waiting) dispatch(showResponse({ title: texts.waitlist, message: texts.limitAchieved(now.places), cancelBtnLabel: btn.ok }));
  };
  const press = async () => {
    if (!active) return register();
    // A place in a full event may not be free again.
    const message = [isFull && texts.leaveWaitlistDesc, warning].filter(Boolean).join('\n\n');
    const isSure = !message || (await confirm({ title: isFull ? texts.leaveWaitlist : label, message, confirm: btn.yesUnderstood }));
    if (isSure) await leave();
  };

  return { ...attendance, label, press };
}
