import type { UploadedFile } from '../server/multipart';
import { newAd, seedAds } from './ads';
import { Collection } from './Collection';
import { newComment, seedComments } from './comments';
import { newContact, seedContacts } from './contacts';
import { newDevice } from './devices';
import { newDocument, newFolder, seedDocuments, seedFolders } from './documents';
import { newEvent, seedEvents } from './events';
import { newKreis, newKreisRequest, seedKreise } from './kreise';
import { newMail } from './mails';
import { newMember, seedMembers } from './members';
import { addMentoring, mentoringKreis, newMentoringRequest, seedMentoringPosts, seedMentoringRequests } from './mentoring';
import { newSocialPost, newSubject } from './newPosts';
import { newNotification, seedNotifications } from './notifications';
import { newPost, seedPosts } from './posts';
import { newReport } from './reports';
import { newRequest, seedRequests } from './requests';
import { seedSettings } from './settings';
import { newZorvel, seedZorvel } from './zorvel';

/** All that the association knows. A capability adds the line of its collection. */
export function createAssociation(isLarge: boolean) {
  const zorvel = seedZorvel(isLarge);
  const members = addMentoring(seedMembers(zorvel, isLarge ? 5000 : 64), isLarge);
  const kreise = seedKreise(members, isLarge);
  const posts = seedPosts(members, kreise, isLarge ? 5000 : 60);
  const events = seedEvents(members, isLarge);
  return {
    settings: seedSettings(),
    /** What was uploaded, by its path below `/files`. */
    uploads: new Map<string, UploadedFile>(),
    zorvel: new Collection(newZorvel, zorvel),
    members: new Collection(newMember, members),
    kreise: new Collection(newKreis, [...kreise, mentoringKreis()]),
    kreiseRequests: new Collection(newKreisRequest),
    posts: new Collection(newPost, [...posts, ...seedMentoringPosts()]),
    events: new Collection(newEvent, events),
    comments: new Collection(newComment, seedComments(posts, events, members, kreise, isLarge)),
    folders: new Collection(newFolder, seedFolders(isLarge)),
    documents: new Collection(newDocument, seedDocuments(isLarge)),
    ads: new Collection(newAd, seedAds()),
    notifications: new Collection(newNotification, seedNotifications()),
    contacts: new Collection(newContact, seedContacts(members)),
    requests: new Collection(newRequest, seedRequests()),
    reports: new Collection(newReport),
    mentoringRequests: new Collection(newMentoringRequest, seedMentoringRequests()),
    subjects: new Collection(newSubject),
    socialPosts: new Collection(newSocialPost),
    devices: new Collection(newDevice),
    mails: new Collection(newMail),
  };
}

export type Association = ReturnType<typeof createAssociation>;
