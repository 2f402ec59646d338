import { useEffect, useEffectEvent } from 'react';
import type { UserProfile } from '@/api/UserProfile';
import { answered } from '@/state/actions/watch';
import { selectCommonState } from '@/state/common';
import { holdsSame, selectMediaState, trimMedia } from '@/state/media/media';
import { uploadsEnded } from '@/state/media/uploads';
import { useChangedFiles } from '@/state/media/useChangedFiles';
import { store, useAppSelector } from '@/state/store';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { updateBasicDataRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { changedIn, useKeptForm } from '@/ui/fields/useKeptForm';
import { editProfileValidations } from '@/ui/fields/validations';
import { profileFormValues, type ProfileFormValues } from './profileFormValues';
import { useTellSaved } from './useTellSaved';

/** The owner of the profile's files while they are edited. */
export const owner = 'profile';

const { dispatch, getState } = store;

export function useBasicDataForm(user: UserProfile) {
  const { invalidInputs, key } = useLanguage();
  const { allow_link: withLink } = useAppSelector(selectCommonState);
  const tellSaved = useTellSaved();
  const { image: images, video: videos, pdf: documents } = user.attachments ?? {};
  const stored = { images, videos, documents };
  useChangedFiles(owner, stored);

  const save = async (values: ProfileFormValues) => {
    await uploadsEnded(owner);
    const media = selectMediaState(getState(), owner);
    const { images: image, videos: video, documents: pdf } = trimMedia(media);
    const files = holdsSame(media, stored) ? {} : { image, video, pdf };
    const { attachments = files, ...changed } = changedIn(profileFormValues(user), values);
    const hasAttachments = Object.keys(attachments).length > 0;
    await dispatch(answered(updateBasicDataRequest({ ...changed, ...(hasAttachments && { attachments: { ...files, ...attachments } }) })));
    const saved = getState().users.user;
    if (saved) tellSaved(saved);
    dispatch(renewOwnRecord());
  };

  const form = useKeptForm('profile/basics', {
    initialValues: profileFormValues(user),
    enableReinitialize: true,
    validationSchema: editProfileValidations({ invalidInputs }, withLink, user.email),
    onSubmit: save,
  });

  /** The language is one of these fields: the mistakes are written anew in it. */
  const tellAnew = useEffectEvent(() => {
    if (!form.isValid) void form.validateForm();
  });
  useEffect(() => tellAnew(), [key]);
  return form;
}
