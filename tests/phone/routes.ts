import type { Rule } from '../../demo/server/rules';
import type { RouteName, Routes } from '../../src/navigation/Routes';

interface Visit<Name extends RouteName> {
  params?: Routes[Name];
  /** A text that only this screen shows. */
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
