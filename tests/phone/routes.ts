import type { Rule } from '../../demo/server/rules';
import type { Destination } from '../../src/navigation/Routes';

export interface Visit {
  opens: Destination;
  /** A text of this screen, below its header. */
  shows: string;
  /** How the back end has to answer for the screen to stay. */
  rule?: Rule;
}

/**
 * Every screen of a signed-in member, also those inside stacks and tabs, each of which is opened on both systems, and in the
 * browser looked at for what keeps people out. Whoever adds a screen adds its line.
 */
export const visits: Visit[] = [
  { opens: ['Posts'], shows: 'Der neue Stadtteilpark' },
  { opens: ['KreiseStack', { screen: 'Kreise' }], shows: 'Abonnierte' },
  { opens: ['KreiseStack', { screen: 'CreateKreise' }], shows: 'Mitglieder hinzufügen' },
  { opens: ['KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId: 'schwammstadt' } }], shows: 'Rigolenrechner' },
  { opens: ['KreisePostsStack', { screen: 'KreiseInfoScreen', alone: true, params: { kreiseId: 'schwammstadt' } }], shows: 'Admins: 1' },
  { opens: ['Suche', { screen: 'GlobalTab', params: { screen: 'GlobalSearchTab' } }], shows: 'Gib irgendeinen Suchbegriff ein' },
  { opens: ['Suche', { screen: 'GlobalTab', params: { screen: 'GlobalSearchFilteredTab', params: { entity: 'postcode', id: '04109' } } }], shows: '04109' },
  { opens: ['Suche', { screen: 'NameTab' }], shows: 'Amélie O\'Brien' },
  { opens: ['Suche', { screen: 'PostCodeTab' }], shows: '04109' },
  { opens: ['Suche', { screen: 'KorporationStack', params: { screen: 'KorporationTab' } }], shows: 'Regionalgruppe Rhein-Ruhr' },
  { opens: ['Suche', { screen: 'FunctionStack', params: { screen: 'FunctionTab' } }], shows: 'Kasse' },
  { opens: ['Suche', { screen: 'FunctionStack', params: { screen: 'FunctionFilteredTab', params: { entity: 'funktion', id: 'Kasse' } } }], shows: 'Kasse' },
  { opens: ['Suche', { screen: 'StadtStack', params: { screen: 'StadtTab' } }], shows: 'Köln' },
  { opens: ['Suche', { screen: 'StadtStack', params: { screen: 'StadtFilteredTab', params: { entity: 'stadt', id: 'Köln' } } }], shows: 'Köln' },
  { opens: ['Suche', { screen: 'LandStack', params: { screen: 'LandTab' } }], shows: 'Deutschland' },
  { opens: ['Suche', { screen: 'LandStack', params: { screen: 'LandFilteredTab', params: { entity: 'land', id: 'DE', value: 'Deutschland' } } }], shows: 'Deutschland' },
  { opens: ['Suche', { screen: 'BrancheStack', params: { screen: 'BrancheTab' } }], shows: 'Architektur und Bauwesen' },
  { opens: ['Suche', { screen: 'BrancheStack', params: { screen: 'BrancheFilteredTab', params: { entity: 'industry', id: 'Architektur und Bauwesen' } } }], shows: 'Architektur und Bauwesen' },
  { opens: ['Suche', { screen: 'FirmaStack', params: { screen: 'FirmaTab' } }], shows: 'Stadt Potsdam' },
  { opens: ['Suche', { screen: 'FirmaStack', params: { screen: 'FirmaFilteredTab', params: { entity: 'company', id: 'Stadt Potsdam' } } }], shows: 'Stadt Potsdam' },
  { opens: ['Suche', { screen: 'BerufStack', params: { screen: 'BerufTab' } }], shows: 'Verkehrsplaner' },
  { opens: ['Suche', { screen: 'BerufStack', params: { screen: 'BerufFilteredTab', params: { entity: 'beruf', id: 'Verkehrsplaner' } } }], shows: 'Verkehrsplaner' },
  { opens: ['Suche', { screen: 'InteressenStack', params: { screen: 'InteressenTab' } }], shows: 'Baukultur' },
  { opens: ['Suche', { screen: 'InteressenStack', params: { screen: 'InteressenFilteredTab', params: { entity: 'interessen', id: 'Baukultur' } } }], shows: 'Baukultur' },
  { opens: ['Suche', { screen: 'StudiumStack', params: { screen: 'StudiumTab' } }], shows: 'Landschaftsarchitektur' },
  { opens: ['Suche', { screen: 'StudiumStack', params: { screen: 'StudiumFilteredTab', params: { entity: 'studiengang', id: 'Landschaftsarchitektur' } } }], shows: 'Landschaftsarchitektur' },
  { opens: ['Suche', { screen: 'UniversityStack', params: { screen: 'UniversityTab' } }], shows: 'Hochschule Anhalt' },
  { opens: ['Suche', { screen: 'UniversityStack', params: { screen: 'UniversityFilteredTab', params: { entity: 'hochschule', id: 'Hochschule Anhalt' } } }], shows: 'Hochschule Anhalt' },
  { opens: ['Calendar', { screen: 'CalendarScreen' }], shows: 'Zugesagt' },
  { opens: ['Calendar', { screen: 'Event', params: { event: { _id: 'werkstatt' } } }], shows: 'Was sollen wir noch wissen?' },
  { opens: ['Calendar', { screen: 'EventParticipants', params: { event: { _id: 'radtour' } } }], shows: 'München' },
  { opens: ['Calendar', { screen: 'PartParticipants', params: { event: { _id: 'werkstatt', parts: [{ _id: 'a', title: 'Abendessen' }] } } }], shows: 'Abendessen' },
  { opens: ['Calendar', { screen: 'NewEvent', params: {} }], shows: 'Programmpunkt hinzufügen' },
  {
    opens: ['MentoringScreen', { screen: 'InfoTab' }],
    shows: 'Noch nichts geschrieben.',
    rule: { path: '/api/mentoring/page-info', status: 404, body: { Boolean: false, Status: 'Noch nichts geschrieben.' } },
  },
  { opens: ['MentoringScreen', { screen: 'NewsTab' }], shows: 'Tab deaktiviert' },
  { opens: ['MentoringScreen', { screen: 'ProfileTab' }], shows: 'Ment.-Profil löschen' },
  { opens: ['MentoringScreen', { screen: 'SearchTab', params: { screen: 'MentoringSearchScreen' } }], shows: 'Tab deaktiviert' },
  { opens: ['MentoringScreen', { screen: 'SearchTab', params: { screen: 'MentoringProfileDetailsScreen', params: { user: { _id: 'bert', topics: ['Promotion'] } } } }], shows: '- Promotion' },
  { opens: ['MentoringScreen', { screen: 'MentorTab', params: { screen: 'MentoringRequestsScreen' } }], shows: 'Tab deaktiviert' },
  { opens: ['MentoringScreen', { screen: 'MentorTab', params: { screen: 'MentoringRequestDetailsScreen', params: { user: { _id: 'bert' } } } }], shows: 'Anfrage starten:' },
  { opens: ['Details', { screen: 'Details', params: { userId: 'bert' } }], shows: 'Verkehrsplaner' },
  { opens: ['Details', { screen: 'Report', alone: true, params: { user: { _id: 'bert', name: 'Bert' } } }], shows: 'Gründe für die Meldung' },
  { opens: ['Requests'], shows: 'Bo Li' },
  { opens: ['RequestDetails', { type: 'pendingrequest', sender: { _id: 'bo', name: 'Bo' } }], shows: 'Grüße aus Köln!' },
  { opens: ['OutRequest', { user: { _id: 'cem', name: 'Cem' } }], shows: 'Senden' },
  { opens: ['Documents'], shows: 'Satzung & Ordnungen' },
  { opens: ['Suche', { screen: 'KorporationStack', params: { screen: 'ZorvelScreen', params: { id: 'berlin' } } }], shows: 'Haus der Landschaft' },
  { opens: ['MapScreen'], shows: 'Nutzer' },
  { opens: ['Comments', { postId: 'lang' }], shows: 'Gilt das auch für Verfahren, die schon laufen?' },
  { opens: ['Dialogs', { screen: 'Dialogs' }], shows: 'Luna' },
  { opens: ['Dialogs', { screen: 'CreateDialog' }], shows: 'Bert Özdemir-Lindqvist' },
  { opens: ['DialogPanel', { userId: 'bert' }], shows: 'Großartig, danke' },
  { opens: ['ContactsScreen'], shows: 'Bert Özdemir-Lindqvist' },
  { opens: ['Profile', { screen: 'ProfileTabs', params: { screen: 'ProfileTab' } }], shows: 'Kontakte sehen meinen Geburtstag' },
  { opens: ['Profile', { screen: 'ProfileTabs', params: { screen: 'ClubsTab' } }], shows: 'Ordentliches Mitglied' },
  { opens: ['Profile', { screen: 'ProfileTabs', params: { screen: 'WorkTab' } }], shows: 'Zeitraum der Beschäftigung' },
  { opens: ['Profile', { screen: 'ProfileTabs', params: { screen: 'StudyTab' } }], shows: 'Ausbildung-/Studiengang' },
  { opens: ['Profile', { screen: 'ProfileTabs', params: { screen: 'InterestsTab' } }], shows: 'Social Media Links' },
  { opens: ['Profile', { screen: 'ProfileTabs', params: { screen: 'NotificationsTab' } }], shows: 'E-Mail-Benachrichtigungen:' },
  { opens: ['Profile', { screen: 'ProfileTabs', params: { screen: 'PrivacyTab' } }], shows: 'Immer fragen' },
  { opens: ['Profile', { screen: 'UpdatePassword' }], shows: 'Abbrechen' },
  { opens: ['ChangePasswordScreen', { token: 'abc', email: 'anna@example.org' }], shows: 'Geben Sie ein neues Passwort ein' },
  { opens: ['AppInfoScreen'], shows: 'Web-Version' },
  { opens: ['ServerIsDown'], shows: 'Server maintenance', rule: { path: '/admin/login', silent: true } },
];
