import { useEffect, useEffectEvent } from 'react';
import type { UserProfile } from '@/api/UserProfile';
import { answered } from '@/state/actions/watch';
import { selectCommonState } from '@/state/common';
import { uploadsEnded } from '@/state/media/uploads';
import { useChangedFiles } from '@/state/media/useChangedFiles';
import { changedIn } from '@/state/records/over';
import { store, useAppSelector } from '@/state/store';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { updateBasicDataRequest } from '@/state/users/usersActions';
import { useLanguage } from '@/texts/LanguageContext';
import { useKeptForm } from '@/ui/fields/useKeptForm';
import { editProfileValidations } from '@/ui/fields/validations';
import { profileFormValues, type ProfileFormValues } from './profileFormValues';
import { useTellSaved } from './useTellSaved';

/** The owner of the profile's files while they are edited. */
export const owner = 'profile';

const { dispatch, getState } = store;

const filesOf = ({ attachments: { image: images, video: videos, pdf: documents } = {} }: UserProfile) => ({ images, videos, documents });

export function useBasicDataForm(user: UserProfile) {
  const { invalidInputs, key } = useLanguage();
  const { allow_link: withLink } = useAppSelector(selectCommonState);
  const tellSaved = useTellSaved();
  const files = useChangedFiles(owner, filesOf(user));

  const save = async (values: ProfileFormValues, _helpers: unknown, sent: ProfileFormValues[]) => {
    await uploadsEnded(owner);
    // Where the record has no country, the form shows one: that is stored, too.
    const { attachments, ...changed } = changedIn({ ...profileFormValues(user), country: user.country }, values, ...sent);
    /** Link and files are stored as a whole. */
    const withAttachments = (own: UserProfile) => {
      const { images: image, videos: video, documents: pdf } = files.read(filesOf(own));
      return { ...changed, attachments: { ...own.attachments, ...attachments, image, video, pdf } };
    };
    await dispatch(answered(updateBasicDataRequest(attachments || files.hasChanged || sent.length > 0 ? withAttachments : changed)));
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
