import { common, getAppValues, mergeSettings, type ServerSettings } from './common';

const atLaunch = common(undefined, { type: 'launch' });

test.each<[string, Record<string, unknown>, Partial<ServerSettings>]>([
  ['an empty answer', {}, {
    allow_doc_deletion: false, disable_guest_function: true, first_login_accept_agb: false, maximal_membership_count: 9999,
    event_participants_limitation: 0, guest_naming_singular: 'Gast', event_default_tab: 'all', log_in_description: '', notifications_config: {},
  }],
  ['empty and false values', {
    guest_naming_singular: '', disable_guest_function: false, maximal_membership_count: 0, event_default_tab: '', support_email: '', social_media: [],
  }, {
    guest_naming_singular: 'Gast', disable_guest_function: false, maximal_membership_count: 9999, event_default_tab: 'all', support_email: '', social_media: true,
  }],
  ['values in another form', {
    maximal_membership_count: '5', event_default_tab: 'INVITED', notificationsConfig: { ownPostNotify: '0' }, event_participants_limitation: '12', support_phone: '1',
  }, {
    maximal_membership_count: 5, event_default_tab: 'invited', notifications_config: { own_post_notify: false }, event_participants_limitation: 12,
    support_phone: atLaunch.support_phone,
  }],
])('merges %s', (_name, answer, expected) => expect(mergeSettings(atLaunch, answer)).toMatchObject(expected));

test('the server replaces the lists of functions and statuses, also by empty ones', () => {
  const { data } = mergeSettings(atLaunch, { charge: [], status: null });
  expect(data.zorvelFunction).toEqual([]);
  expect(data.zorvelStatuses).toEqual(atLaunch.data.zorvelStatuses);
});

test('a failed request leaves the defaults', () => {
  const failed = common(atLaunch, getAppValues.rejected(null, 'id', undefined));
  expect(failed).toMatchObject({ allow_doc_deletion: true, first_login_accept_agb: null, loading: false });
});
