import { useRoute } from '@react-navigation/native';
import { Text, View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { navigationService } from '@/navigation/navigationService';
import { Picture } from '@/platform/pictures/Picture';
import { useLanguage } from '@/texts/LanguageContext';
import { postImagePath } from '@/ui/files/imagePath';
import { useCanOpen } from '@/ui/frame/useCanOpen';
import { fullName } from '@/ui/people/fullName';
import { Touchable } from '@/ui/press/Touchable';
import { setTime } from '@/ui/words/setTime';
import { mayEdit } from './attendance';
import { EditButton } from './EditButton';
import { EventToolbar } from './EventToolbar';
import { Fact } from './Fact';

function organizerText({ organizers: [first, ...others] = [] }: EventRecord) {
  return [first && fullName(first), others.length > 0 && `(+${others.length})`].filter(Boolean).join(' ');
}

interface Props {
  event: EventRecord;
  /** The start with its date. Without it the card tells the time alone, below the heading of its day. */
  date?: string;
}

export function EventItem({ event, date }: Props) {
  const { eventLabels: texts, global } = useLanguage();
  const canOpen = useCanOpen();
  const isInCalendar = useRoute().name === 'CalendarScreen';
  const { title, organizerMsg, startDate, location, images: [picture] = [], parts = [], comments = [] } = event;

  const toEventDetails = () =>
    navigationService.navigate('Calendar', { screen: 'Event', params: { event, backRoute: navigationService.here() } });
  const open = canOpen('Calendar', 'Event') ? toEventDetails : undefined;
  const address = postImagePath('full', picture?.thumb || picture?.url)?.uri;
  const pill = (text: string) => (
    <Touchable hasText onPress={open} className="rounded-full bg-tint px-3">
      <Text className="font-medium text-sm text-button">{text}</Text>
    </Touchable>
  );

  return (
    <View className="overflow-hidden rounded-card bg-background-primary">
      {address ? (
        <View className="h-[150px] w-full bg-surface">
          <Picture address={address} />
        </View>
      ) : null}
      <View>
      <Touchable hasText onPress={open} className="gap-1 px-4 pb-1 pt-3">
        <Text numberOfLines={1} className="mb-1 w-[88%] font-heading-bold text-lg text-touchable">{title}</Text>
        <Fact label={texts.eventLabel}>{organizerMsg}</Fact>
        <Fact label={texts.eventStartLabel}>{date || (title && startDate ? setTime(startDate) : '')}</Fact>
        <Fact label={texts.locationLabel}>{location}</Fact>
        <Fact label={texts.creatorLabel}>{organizerText(event)}</Fact>
      </Touchable>
      {mayEdit(event) && <EditButton event={event} className="absolute right-1 top-1" />}
      </View>
      {isInCalendar && (
        <Touchable hasText onPress={open} className="mx-4 self-start">
          <Text className="font-heading text-sm text-touchable">{texts.moreInfo}</Text>
        </Touchable>
      )}
      <EventToolbar event={event}>
        {parts.length > 0 && pill(global.toRegister)}
        {pill(`${texts.commentsLabel} (${comments.length})`)}
      </EventToolbar>
    </View>
  );
}
