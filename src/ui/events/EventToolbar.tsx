import { useState, type ReactNode } from 'react';
import { Text, View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { isSeries } from '@/state/events/eventCopies';
import { leave, register } from '@/state/events/places';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { LateDialog } from '@/ui/dialogs/LateDialog';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { BusyContent } from '@/ui/press/BusyContent';
import { Touchable } from '@/ui/press/Touchable';
import { isElsewhere } from './attendance';
import { useRegistration } from './useRegistration';

const ElsewhereNotice = lazyScreen(async () => (await import('./ElsewhereNotice')).ElsewhereNotice);

function Registration({ event }: { event: EventRecord }) {
  const { eventLabels: texts, rrEventLabels } = useLanguage();
  const dispatch = useAppDispatch();
  const canOpen = useCanOpen();
  const [saysWhere, setSaysWhere] = useState(false);
  const { members = [], acceptedGuests = [], waitList = [] } = event;
  const coming = members.length + acceptedGuests.length;
  const { active, places, label, press } = useRegistration({
    event,
    about: event,
    join: async () => {
      const answer = await dispatch(register(event));
      if (isElsewhere(event)) setSaysWhere(true);
      return answer;
    },
    leave: () => dispatch(leave(event)),
    warning: isSeries(event) && rrEventLabels.allDates,
  });

  const toParticipants = () =>
    navigationService.navigate('Calendar', { screen: 'EventParticipants', params: { event, backRoute: navigationService.here() } });
  const hasList = (coming > 0 || waitList.length === 0) && canOpen('Calendar', 'EventParticipants');
  const count = places ? `${coming} / ${places}` : `${coming}`;

  return (
    <View aria-live="polite" className="shrink">
      <View className="flex-row gap-px">
        <Touchable hasText onPress={press} className={cn('shrink rounded-l-full pl-3.5 pr-2', active ? 'bg-error' : 'bg-tint')}>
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
          className={cn('items-center rounded-r-full pl-2 pr-3', members.length > 0 ? 'bg-tint' : 'bg-[#f1f1f1]')}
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
