import { setStringAsync } from 'expo-clipboard';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { joinAddress, path } from '@/api/address';
import type { EventRecord } from '@/api/EventRecord';
import { config } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { idOf, isMe } from '@/state/session/me';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { LateDialog } from '@/ui/dialogs/LateDialog';
import { EventToolbar } from '@/ui/events/EventToolbar';
import { Fact } from '@/ui/events/Fact';
import { configRRules } from '@/ui/events/recurrence/configRRules';
import { AttachmentsGallery } from '@/ui/files/AttachmentsGallery';
import { DocumentsGallery } from '@/ui/files/DocumentsGallery';
import { Afterwards } from '@/ui/frame/Afterwards';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { ReportButton } from '@/ui/people/ReportButton';
import { Touchable } from '@/ui/press/Touchable';
import { LinkedText } from '@/ui/words/LinkedText';
import { EventPart } from './EventPart';
import { MemberItem } from './MemberItem';
import { Moment } from './Moment';
import { useCalendarFile } from './useCalendarFile';

const ZusagenModal = lazyScreen(async () => (await import('./ZusagenModal')).ZusagenModal);

const shareLink = ({ _id }: EventRecord) => joinAddress(config.WEB_APP_LINK, path`calendar/${_id}`);

const TextButton = ({ text, onPress }: { text: string; onPress: () => unknown }) => (
  <Touchable hasText onPress={onPress} className="-my-3">
    <Text className="font-bold text-sm text-touchable">{text}</Text>
  </Touchable>
);

export function EventBody({ event }: { event: EventRecord }) {
  const { eventLabels: texts, rrEventLabels, global } = useLanguage();
  const { disable_guest_function, event_show_website_option } = useAppSelector(selectCommonState);
  const [entersGuest, setEntersGuest] = useState(false);
  const saveCalendarFile = useCalendarFile(event);
  const { title, organizerMsg, startDate, endDate, hideEndDate, location, description, images, visibility } = event;
  const { documents = [], invitedKreises = [], parts = [], organizers = [] } = event;
  const { recurringLabel } = configRRules({ startDate, rules: event.recurringConfig, labels: rrEventLabels, isEditMode: false });
  const senderId = idOf(event.sender);
  const sender = organizers.find(({ _id }) => _id === senderId) ?? event.sender;
  const files = documents.filter(({ url }) => !url?.includes('JPG'));

  return (
    <View className="pb-2">
      <AttachmentsGallery images={images} />
      <View className="gap-2.5 px-4 py-4">
        <Text selectable role="heading" className="font-heading-bold text-lg text-touchable">{title}</Text>
        <Fact inColumn label={texts.eventLabel}>{organizerMsg}</Fact>
        <Fact inColumn label={texts.eventStartLabel}><Moment date={startDate} /></Fact>
        {hideEndDate && <Fact inColumn label={texts.eventEndLabel}><Moment date={endDate} /></Fact>}
        <Fact inColumn label={rrEventLabels.title}>{recurringLabel}</Fact>
        <Fact inColumn label={texts.locationLabel}>
          <LinkedText selectable className="font-heading-medium text-sm text-text">{location}</LinkedText>
        </Fact>
        {description ? (
          <Fact inColumn label={texts.descLabel}>
            <LinkedText selectable className="font-heading text-sm text-text">{description}</LinkedText>
          </Fact>
        ) : null}
        <Afterwards>
          {documents.length > 0 && <Fact inColumn label={texts.attachmentLabel}><DocumentsGallery simpleLink documents={files} /></Fact>}
          <Fact inColumn label={texts.shareLinkLabel}>
            <View className="flex-row flex-wrap items-center gap-x-2">
              <TextButton text={texts.copyLinkLabel} onPress={() => setStringAsync(shareLink(event))} />
              <Text className="font-bold text-sm text-touchable">|</Text>
              <TextButton text={texts.linkLabel} onPress={() => setEntersGuest(true)} />
            </View>
          </Fact>
          {invitedKreises.length > 0 && <Fact inColumn label={texts.inviteTo}>{invitedKreises.map(({ name }) => name).join('\n')}</Fact>}
          {visibility && (disable_guest_function || event_show_website_option) ? (
            <Fact inColumn label={texts.visibility}>{texts.visibilityOptions[visibility]}</Fact>
          ) : null}
        </Afterwards>
      </View>
      <Afterwards>
        {parts.map((part) => <EventPart key={part._id} part={part} event={event} />)}
        <View className="gap-2 px-4 pb-4">
          <Text className="font-heading text-sm text-muted">{texts.creatorLabel}:</Text>
          {organizers.map((organizer) => <MemberItem key={organizer._id} organizer={organizer} />)}
          <Fact inColumn label={texts.iCalDownload}><TextButton text={global.addToCalendar} onPress={saveCalendarFile} /></Fact>
        </View>
        <EventToolbar event={event}>
          {senderId && !isMe(senderId) && !isMe(organizers[0]) && <ReportButton user={{ ...(typeof sender === 'object' && sender), _id: senderId }} />}
        </EventToolbar>
      </Afterwards>
      {entersGuest && <LateDialog><ZusagenModal event={event} onClose={() => setEntersGuest(false)} /></LateDialog>}
    </View>
  );
}
