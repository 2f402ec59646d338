import type { Rule } from '../../demo/server/rules';
import type { Destination } from '../../src/navigation/Routes';

interface Visit {
  opens: Destination;
  /** A text of this screen, other than its title. */
  shows: string;
  /** How the back end has to answer for the screen to stay. */
  rule?: Rule;
}

/** Every route of a signed-in member, each of which is opened on both systems. Whoever adds a route adds its line. */
export const routes: { [Name in RouteName]?: Visit<Name> } = {
  Posts: { shows: 'Neuigkeiten' },
  ContactsScreen: { shows: 'Bert Özdemir-Lindqvist' },
  ChangePasswordScreen: { params: { token: 'abc', email: 'anna@example.org' }, shows: 'Geben Sie ein neues Passwort ein' },
  AppInfoScreen: { shows: 'Web-Version' },
  ServerIsDown: { shows: 'Server maintenance', rule: { path: '/admin/login', silent: true } },
};
/**
 * Every screen of a signed-in member, also those inside stacks and tabs, each of which is opened on both systems. Whoever
 * adds a screen adds its line.
 */
export const visits: Visit[] = [
  { opens: ['Posts'], shows: 'Der neue Stadtteilpark' },
  { opens: ['ChangePasswordScreen', { token: 'abc', email: 'anna@example.org' }], shows: 'Geben Sie ein neues Passwort ein' },
  { opens: ['AppInfoScreen'], shows: 'Web-Version' },
  { opens: ['ServerIsDown'], shows: 'Server maintenance', rule: { path: '/admin/login', silent: true } },
];
