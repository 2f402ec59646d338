import type { SocialMedia } from '../../src/api/posts';
import { newId } from './chance';

/** A subject that was suggested for a post. */
export interface Subject {
  _id: string;
  subject: string;
}
export const newSubject = (fields: Partial<Subject>): Subject => ({ _id: newId(), subject: '', ...fields });

/** What was published on the association's own channels. */
interface SocialPost {
  _id: string;
  sender: string;
  kreise: string[];
  caption: string;
  media: SocialMedia[];
}
export const newSocialPost = (fields: Partial<SocialPost>): SocialPost => ({ _id: newId(), sender: 'anna', kreise: [], caption: '', media: [], ...fields });
