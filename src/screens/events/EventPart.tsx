import { View } from 'react-native';
import type { EventPartRecord, EventRecord } from '@/api/EventRecord';
import { joinEventPart, leaveEventPart } from '@/api/events';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { changePart } from '@/state/events/changePart';
import { refuseGuest } from '@/state/refuseGuest';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { organizes } from '@/ui/events/attendance';
import { Fact } from '@/ui/events/Fact';
import { useRegistration } from '@/ui/events/useRegistration';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { ActionButton } from '@/ui/press/ActionButton';
import { Moment } from './Moment';
import { PartQuestion } from './PartQuestion';

interface Props {
  part: EventPartRecord;
  event: EventRecord;
}

/** A part of an event that is registered for on its own. */
export function EventPart({ part, event }: Props) {
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector(selectIsGuest);
  const canOpen = useCanOpen();
  const { eventLabels: texts, global } = useLanguage();
  const { _id, title, description, location, start, end, price, members = [], maxMembers = 0, questions = [] } = part;
  const { registered, active, press, label } = useRegistration({
    event,
    about: part,
    join: async () => {
      const { parts = [] } = await dispatch(changePart(event, () => joinEventPart(_id)));
      return parts.find((each) => each._id === _id);
    },
    leave: () => dispatch(changePart(event, () => leaveEventPart(_id))),
  });

  const toMembers = () => {
    if (isGuest) return void dispatch(refuseGuest('participantsList'));
    navigationService.navigate('Calendar', { screen: 'PartParticipants', params: { event, preunfolded: _id, backRoute: navigationService.here() } });
  };

  return (
    <View className="mx-4 mb-4 flex-row overflow-hidden rounded-tile bg-background-primary">
      <View className={cn('w-1', registered ? 'bg-active' : 'bg-border')} />
      <View className="flex-1 gap-2 p-3">
        <Fact inColumn label={texts.titleLabel}>{title}</Fact>
        <Fact inColumn label={texts.descLabel}>{description}</Fact>
        <Fact inColumn label={texts.locationLabel}>{location}</Fact>
        <Fact inColumn label={texts.eventStartLabel}><Moment date={start} /></Fact>
        {end ? <Fact inColumn label={texts.eventEndLabel}><Moment date={end} /></Fact> : null}
        {Number(maxMembers) ? <Fact inColumn label={texts.participantLabel}>{`${members.length} / ${maxMembers}`}</Fact> : null}
        {price ? <Fact inColumn label={global.price}>{`${price} ${global.eur}`}</Fact> : null}
        {questions.map((question) => <PartQuestion key={question._id} question={question} partId={_id} event={event} />)}
        <View aria-live="polite" className="flex-row flex-wrap gap-2 pt-1">
          <ActionButton text={label} onPress={press} variant={active ? 'error' : 'default'} />
          {organizes(event) && (
            <ActionButton
              text={`${texts.parts.showMembers} (${members.length})`}
              onPress={toMembers}
              disabled={!isGuest && !canOpen('Calendar', 'PartParticipants')}
              styleButton={{ backgroundColor: theme.BUTTON_SECONDARY }}
            />
          )}
        </View>
      </View>
    </View>
  );
}
