import { storage } from '@/platform/storage/storage';
import { attendanceOf, mayEdit } from './attendance';

beforeEach(() => storage.set('userID', 'anna'));

test.each([
  ['a free place', { members: [{ id: 'bert' }], participantsLimit: 2 }, { active: false, isFull: false }],
  ['none left, with the limit as it was typed', { members: [{ id: 'bert' }], participantsLimit: '1' }, { active: false, isFull: true }],
  ['no limit', { members: [{ id: 'bert' }], participantsLimit: 0 }, { active: false, isFull: false }],
  ['an own place, told by the record', { members: [{ id: { _id: 'anna' } }], participantsLimit: 1 }, { registered: true, waiting: false, active: true, isFull: true }],
  ['a place on the wait list', { members: [{ id: 'bert' }], waitList: [{ user: 'anna' }], participantsLimit: 1 }, { registered: false, waiting: true, active: true }],
  ['somebody who has left the association', { members: [{}], waitList: [{}] }, { registered: false, waiting: false }],
])('Anna finds %s', (_name, places, found) => {
  expect(attendanceOf(places)).toMatchObject(found);
  storage.delete('userID');
  expect(attendanceOf(places).active).toBe(false);
});

test.each([
  ['the creator', { sender: 'anna' }, true],
  ['the creator, told by the record', { sender: { _id: 'anna' } }, true],
  ['an organiser', { sender: 'bert', organizers: [{ _id: 'anna' }] }, true],
  ['an organiser, whose event was created by somebody who has left,', { sender: undefined, organizers: [{ _id: 'anna' }] }, true],
  ['anybody else', { sender: 'bert', organizers: [{ _id: 'bert' }] }, false],
])('%s may edit an event, or not', (_name, event, may) => {
  expect(mayEdit({ _id: 'tour', ...event })).toBe(may);
  storage.delete('userID');
  expect(mayEdit({ _id: 'tour', ...event })).toBe(false);
});
