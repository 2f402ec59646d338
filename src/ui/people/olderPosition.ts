import type { BerufEntry, UserProfile } from '@/api/UserProfile';

/** Registration and older records hold the position in fields of its own. */
export const olderPosition = (user: UserProfile): BerufEntry => ({
  name: typeof user.beruf === 'string' ? user.beruf : undefined,
  company: user.firma,
  description: user.beschreibung_der_taetigkeit,
  website: user.website_des_unternehmens,
  employmentType: user.beschaeftigungsart,
  activity: user.taetigkeitsfeld,
  careerLevel: user.karrierestufe,
  industry: user.branche,
  domain: user.bereich,
  start: user.job_start,
  end: user.job_end,
});
