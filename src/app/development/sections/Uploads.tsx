import { useState } from 'react';
import { Text, View } from 'react-native';
import { State } from '@/app/development/State';
import { theme } from '@/platform/config';
import { isUploading, mediaActions, trimMedia } from '@/state/media/media';
import { useMedia } from '@/state/media/useMedia';
import { useAppDispatch } from '@/state/store';
import { RenderAttachments } from '@/ui/files/RenderAttachments';
import { UploadMedia } from '@/ui/files/UploadMedia';
import { Button } from '@/ui/press/Button';

function Composer() {
  const media = useMedia('kit');
  const dispatch = useAppDispatch();
  const [surveyAdded, setSurveyAdded] = useState(false);
  const [sent, setSent] = useState('');
  const survey = { surveyAdded, showModal: () => {}, deleteSurvey: () => setSurveyAdded(false) };
  const send = () => {
    setSent(JSON.stringify(trimMedia(media), null, 1));
    dispatch(mediaActions.deleteAllAttachments('kit'));
  };
  return (
    <>
      <RenderAttachments owner="kit" survey={survey} />
      <View className="flex-row items-center gap-2">
        <UploadMedia
          owner="kit"
          icon="plus"
          iconBackground={theme.BACKGROUND_SECONDARY}
          additionalBtn={[{ text: 'Umfrage', iconName: 'poll', onPress: () => setSurveyAdded(true) }]}
        />
        <Button variant="secondary" label="Senden" disabled={isUploading(media)} onPress={send} />
      </View>
      <RenderAttachments owner="kit" viewType="row" />
      <Text testID="sent" className="font-regular text-xs text-text">{sent}</Text>
    </>
  );
}

export const Uploads = () => (
  <>
    <State name="A composer: its files as tiles, and as lines">
      <Composer />
    </State>
    <State name="Other owners: a chat, and smaller pictures alone">
      <View className="flex-row items-center gap-4">
        <UploadMedia owner="kit/chat" />
        <UploadMedia owner="kit/chat" icon="text" text="Foto hinzufügen" addVideoDisabled addPDFDisabled fileOptions={{ compressImageQuality: 0.5, compressImageMaxWidth: 200 }} />
        <UploadMedia owner="kit/chat" text="Dokumente" addPictureDisabled addVideoDisabled />
      </View>
      <RenderAttachments owner="kit/chat" />
    </State>
    <State name="A field for one picture">
      <UploadMedia owner="kit/title" type="singleImageInput" addLabel="Titelbild hinzufügen" editLabel="Titelbild ändern" />
    </State>
  </>
);
