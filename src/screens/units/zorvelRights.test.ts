import { rightsIn } from './zorvelRights';

const none = { photos: false, description: false, email: false, all: false, any: false };
const unit = { _id: 'berlin', admins: [{}, { user: { _id: 'anna' } }], allowMembersEditDescription: true };
const memberOf = (id: string, verified: 0 | 1) => ({ _id: 'cem', zorv: [{ _id: id, verified }] });

test.each([
  ['who administers it', { _id: 'anna' }, { photos: true, description: true, email: true, all: true, any: true }],
  ['who belongs to it', memberOf('berlin', 1), { ...none, description: true, any: true }],
  ['who waits to belong to it', memberOf('berlin', 0), none],
  ['who belongs to another', memberOf('hamburg', 1), none],
  ['who isn’t known yet', null, none],
])('a unit offers changes to %s', (_who, member, rights) => {
  expect(rightsIn(unit, member)).toEqual(rights);
});
