import { useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { navigationService } from '@/navigation/navigationService';
import { getConfig } from '@/platform/config';
import { isSeries, isWaiting } from '@/state/events/eventCopies';
import { leave, register } from '@/state/events/registration';
import { showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { confirm } from '@/ui/dialogs/confirm';
import { LateDialog } from '@/ui/dialogs/LateDialog';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { BusyContent } from '@/ui/press/BusyContent';
import { Touchable } from '@/ui/press/Touchable';
import { attendanceOf, isElsewhere, registrationLabel } from './attendance';

const { theme } = getConfig();
export const tint = { backgroundColor: `${theme.TOUCHABLE_PRIMARY}30` };

const ElsewhereNotice = lazyScreen(async () => (await import('./ElsewhereNotice')).ElsewhereNotice);

function Registration({ event }: { event: EventRecord }) {
  const language = useLanguage();
  const { btn, eventLabels: texts, rrEventLabels } = language;
  const dispatch = useAppDispatch();
  const canOpen = useCanOpen();
  const [saysWhere, setSaysWhere] = useState(false);
  const { members = [], acceptedGuests = [], waitList = [], participantsLimit: limit } = event;
  const attendance = attendanceOf({ members, waitList, limit });
  const { active, places, isFull } = attendance;
  const label = registrationLabel(language, event, attendance);
  const coming = members.length + acceptedGuests.length;

  const join = async () => {
    const answer = await dispatch(register(event));
    if (answer && isElsewhere(event)) setSaysWhere(true);
    if (isWaiting(answer?.waitList)) {
      const reached = Number(answer?.participantsLimit) || places || answer?.members?.length; // the limit may have been set while the page was open
      dispatch(showResponse({ title: texts.waitlist, message: texts.limitAchieved(Number(reached)), cancelBtnLabel: btn.ok }));
    }
  };

  const press = async () => {
    if (!active) return join();
    // A place in a full event may not be free again, and in a series all dates are given up.
    const message = [isFull && texts.leaveWaitlistDesc, isSeries(event) && rrEventLabels.allDates].filter(Boolean).join('\n\n');
    const isSure = !message || (await confirm({ title: isFull ? texts.leaveWaitlist : label, message, confirm: btn.yesUnderstood }));
    if (isSure) await dispatch(leave(event));
  };

  const toParticipants = () =>
    navigationService.navigate('Calendar', { screen: 'EventParticipants', params: { event, backRoute: navigationService.here() } });
  const hasList = (coming > 0 || waitList.length === 0) && canOpen('Calendar', 'EventParticipants');
  const count = places ? `${coming} / ${places}` : `${coming}`;

  return (
    <View aria-live="polite" className="shrink">
      <View className="flex-row gap-px">
        <Touchable hasText onPress={press} className={cn('shrink rounded-l-full pl-3.5 pr-2', active && 'bg-error')} styles={active ? undefined : tint}>
          {(busy) => (
            <BusyContent busy={busy} color={active ? theme.BACKGROUND : theme.BUTTON_PRIMARY}>
              <Text className={cn('font-medium text-sm', active ? 'text-background' : 'text-button')}>{label}</Text>
            </BusyContent>
          )}
        </Touchable>
        <Touchable
          label={`${texts.participantLabel}: ${count}`}
          disabled={!hasList}
          onPress={toParticipants}
          className="items-center rounded-r-full pl-2 pr-3"
          styles={members.length > 0 ? tint : { backgroundColor: '#f1f1f1' }}
        >
          <Text className="font-medium text-sm text-button">{count}</Text>
        </Touchable>
      </View>
      {waitList.length > 0 && <Text className="text-center font-regular text-xs text-muted">{`+${waitList.length} ${texts.onWaitlist}`}</Text>}
      {saysWhere && (
        <LateDialog>
          <ElsewhereNotice where={event.registration?.value} onClose={() => setSaysWhere(false)} />
        </LateDialog>
      )}
    </View>
  );
}

interface Props {
  event: EventRecord;
  /** What its card or page offers besides. */
  children: ReactNode;
}

/** Registers for an event. One with parts is registered for on its page, part by part. */
export const EventToolbar = ({ event, children }: Props) =>
  event.members && event.acceptedGuests ? (
    <View className="flex-row flex-wrap items-start justify-between gap-2 px-4 pb-3 pt-1">
      {!event.parts?.length && <Registration event={event} />}
      {children}
    </View>
  ) : null;
