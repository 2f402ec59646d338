import { Collection } from './Collection';
import { newMember, seedMembers } from './members';
import { seedSettings } from './settings';

/** All that the association knows. A capability adds the line of its collection. */
export function createAssociation() {
  return {
    settings: seedSettings(),
    members: new Collection(newMember, seedMembers()),
  };
}

export type Association = ReturnType<typeof createAssociation>;
