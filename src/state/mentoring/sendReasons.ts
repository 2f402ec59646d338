import type { MentoringMember } from '@/api/mentoring';
import { isLeftBehind } from '@/api/noAnswer';
import { getUserProfile } from '@/api/profile';
import { sendMessageRequest } from '@/state/chat/chatActions';
import { returnToBar } from '@/state/drafts/sending';
import { isEmpty } from '@/state/drafts/writing';
import type { Media } from '@/state/media/media';
import { showResponse } from '@/state/response';
import type { AppThunk } from '@/state/store';
import { reasonsNotSent } from '@/texts/sentences/reasonsNotSent';
import { currentDictionary } from '@/texts/textCatalogue';

/** A mentee reads in the chat why his request was declined. Reasons that can't be sent wait in the chat's bar. */
export const sendReasons =
  (mentee: MentoringMember, text: string, media: Media): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    const { user } = getState().users;
    if (!user || isEmpty({ text: text.trim() }, media)) return;
    const bar = `chat/${mentee._id}`;
    try {
      const uid = mentee.firebaseID ?? (await getUserProfile(mentee._id)).Data?.firebaseID;
      if (!uid) throw { message: reasonsNotSent[currentDictionary().key] };
      const notification = { uid, sender: user._id, msg_content: text };
      dispatch(sendMessageRequest(uid, text, notification, media, { bar }));
    } catch (error) {
      if (isLeftBehind(error)) return;
      dispatch(returnToBar(bar, { text }, media));
      dispatch(showResponse(error));
    }
  };
