/** The routes of the member search, by category. */
export const ProfileItemRedirectTypes = {
  Name: 'Name',
  PostCode: 'PostCode',
  Zorvel: 'KorporationFilteredTab',
  Stadt: 'StadtFilteredTab',
  Country: 'LandFilteredTab',
  Beruf: 'BerufFilteredTab',
  Firma: 'FirmaFilteredTab',
  Branche: 'BrancheFilteredTab',
  Hochschule: 'StudiumFilteredTab',
  Studiengang: 'StudiumFilteredTab+',
  Interessen: 'InteressenFilteredTab',
  Function: 'FunctionFilteredTab',
  Global: 'GlobalSearchFilteredTab',
  company: 'FirmaFilteredTab',
  Activity: 'ActivityFilteredTab',
} as const;

type MemberSearchRoute = (typeof ProfileItemRedirectTypes)[keyof typeof ProfileItemRedirectTypes];

const shown = {
  Name: ['wohnort', 'zorvelname'],
  KorporationFilteredTab: ['zorvelname', 'charge'],
  StadtFilteredTab: ['zorvelname', 'industry', 'beruf'],
  LandFilteredTab: ['wohnort', 'zorvelname', 'beruf'],
  BrancheFilteredTab: ['wohnort', 'company', 'beruf'],
  FirmaFilteredTab: ['wohnort', 'zorvelname', 'beruf'],
  ActivityFilteredTab: ['wohnort', 'zorvelname', 'beruf'],
  BerufFilteredTab: ['wohnort', 'zorvelname', 'industry'],
  InteressenFilteredTab: ['wohnort', 'zorvelname', 'beruf'],
  'StudiumFilteredTab+': ['hochschule', 'wohnort', 'zorvelname'],
  StudiumFilteredTab: ['studiengang', 'wohnort', 'zorvelname'],
  PostCode: ['postcode', 'wohnort', 'zorvelname'],
  FunctionFilteredTab: ['zorv'],
  GlobalSearchFilteredTab: [],
} as const satisfies Record<MemberSearchRoute, readonly string[]>;

export type MemberField = (typeof shown)[MemberSearchRoute][number];

const isSearchRoute = (route: string): route is MemberSearchRoute => Object.hasOwn(shown, route);

export const getUserFieldProps = (routeName: string): readonly MemberField[] | undefined => (isSearchRoute(routeName) ? shown[routeName] : undefined);
