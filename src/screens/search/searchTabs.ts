/*
 * Declares the tabs of the search with their titles and screens, and decides which of them an
 * edition has. Many are stacks that pair a screen of values with a screen of members, and the same
 * few screens are mounted under different route names. The edition is read when the module loads.
 * The two unit tabs are then either in the object or not, while other tabs stay in it and answer
 * through offered().
 */
import { config } from '@/platform/config';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';
import type { TabsOf } from '@/ui/frame/TopTabs';

/**
 * The tests switch these off with the string 'false', so config has to deliver real booleans: a
 * non-empty string would count as true in the conditions below.
 */
const { APP_NAME, WITH_WORK, WITH_EDUCATION } = config;
/**
 * True if one of the names is exactly that of the running edition.
 */
const isIn = (...editions: string[]) => editions.includes(APP_NAME);

/**
 * Serves both NameTab and PostCodeTab. The import stands inside a function, so loading this module
 * doesn't by itself load the screen.
 */
const people = { screen: lazyScreen(async () => (await import('./PeopleTab')).PeopleTab) };
/**
 * The first screen in each stack of values, so its route name, such as StadtTab or LandTab, is
 * what differs from one use to the next.
 */
const values = { screen: lazyScreen(async () => (await import('./SearchTab')).SearchTab) };
/**
 * Serves all the FilteredTab routes, the one in GlobalTab included. Renaming such a route also
 * affects infoLines, which chooses a member's lines by the route name.
 */
const members = { screen: lazyScreen(async () => (await import('./FilteredTab')).FilteredTab) };

/** The tabs of the search. Some editions have fewer. */
export const searchTabs = {
  GlobalTab: {
    // Titles are functions of the texts, so this module fixes no language when it loads.
    title: ({ search }) => search.global,
    screen: stackOf<'Suche', 'GlobalTab'>({
      GlobalSearchTab: { screen: lazyScreen(async () => (await import('./GlobalSearchTab')).GlobalSearchTab) },
      GlobalSearchFilteredTab: members,
    }),
  },
  NameTab: { title: ({ search }) => search.name, ...people },
  // What leads to a unit looks whether this tab is here at all.
  ...(!isIn('marovintel', 'qeo') && {
    KorporationStack: {
      title: ({ search }) => search.zorvel,
      asWritten: true,
      screen: stackOf<'Suche', 'KorporationStack'>({
        KorporationTab: { screen: lazyScreen(async () => (await import('./KorporationTab')).KorporationTab) },
        ZorvelScreen: { screen: lazyScreen(async () => (await import('@/screens/units/ZorvScreen')).ZorvScreen) },
      }),
    },
    FunctionStack: {
      title: ({ search }) => search.position,
      asWritten: true,
      screen: stackOf<'Suche', 'FunctionStack'>({ FunctionTab: values, FunctionFilteredTab: members }),
    },
  }),
  StadtStack: { title: ({ search }) => search.city, screen: stackOf<'Suche', 'StadtStack'>({ StadtTab: values, StadtFilteredTab: members }) },
  PostCodeTab: { title: ({ search }) => search.postCode, ...people },
  LandStack: { title: ({ search }) => search.country, screen: stackOf<'Suche', 'LandStack'>({ LandTab: values, LandFilteredTab: members }) },
  BrancheStack: {
    title: ({ search }) => search.industry,
    // Both conditions must hold: plemora has this tab but loses it when WITH_WORK is off, and wuy
    // goes without it in either case.
    offered: () => WITH_WORK && !isIn('wuy', 'marovintel', 'polunvar', 'iwz', 'iyq', 'zuw'),
    screen: stackOf<'Suche', 'BrancheStack'>({ BrancheTab: values, BrancheFilteredTab: members }),
  },
  ActivityStack: {
    title: ({ search }) => search.activity,
    // Names the edition that has the tab, where the other lists name those that go without.
    offered: () => WITH_WORK && isIn('zaku'),
    screen: stackOf<'Suche', 'ActivityStack'>({ ActivityTab: values, ActivityFilteredTab: members }),
  },
  FirmaStack: {
    title: ({ search }) => search.company,
    // wuy is not in this list, so it can search by company though not by industry.
    offered: () => WITH_WORK && !isIn('marovintel', 'polunvar', 'iwz'),
    screen: stackOf<'Suche', 'FirmaStack'>({ FirmaTab: values, FirmaFilteredTab: members }),
  },
  BerufStack: { title: ({ search }) => search.profession, offered: () => WITH_WORK, screen: stackOf<'Suche', 'BerufStack'>({ BerufTab: values, BerufFilteredTab: members }) },
  InteressenStack: { title: ({ search }) => search.hobby, screen: stackOf<'Suche', 'InteressenStack'>({ InteressenTab: values, InteressenFilteredTab: members }) },
  StudiumStack: {
    title: ({ search }) => search.study,
    offered: () => WITH_EDUCATION,
    screen: stackOf<'Suche', 'StudiumStack'>({ StudiumTab: values, StudiumFilteredTab: members }),
  },
  UniversityStack: {
    title: ({ search }) => search.university,
    // marovintel keeps the study tab above but has none for universities.
    offered: () => WITH_EDUCATION && !isIn('marovintel'),
    screen: stackOf<'Suche', 'UniversityStack'>({ UniversityTab: values, UniversityFilteredTab: members }),
  },
} satisfies TabsOf<'Suche'>;
