import type { UserProfile } from '@/api/UserProfile';

/** What the basic data hold, and all that a save of them sends. The files lie with the uploads. */
export const profileFormValues = (user: UserProfile) => ({
  title: user.title ?? '',
  name: user.name ?? '',
  lastname: user.lastname ?? '',
  email: user.email ?? '',
  mobilfunknummer: user.mobilfunknummer ?? '',
  birthday: user.birthday ?? '',
  showBirthday: user.showBirthday ?? false,
  street: user.street ?? '',
  postcode: user.postcode ?? '',
  wohnort: user.wohnort ?? '',
  country: user.country ?? 'Deutschland',
  telephoneLandline: user.telephoneLandline ?? '',
  unsubscribe_magazine: user.unsubscribe_magazine ?? false,
  partner: user.partner ?? '',
  leibbursch: user.leibbursch ?? '',
  leibfuechse: user.leibfuechse ?? '',
  bio: user.bio ?? '',
  attachments: { link: user.attachments?.link ?? '' },
});

export type ProfileFormValues = ReturnType<typeof profileFormValues>;
