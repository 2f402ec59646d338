import { getConfig } from '@/platform/config';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { stackOf } from '@/ui/frame/stackOf';
import type { TabsOf } from '@/ui/frame/TopTabs';

const { APP_NAME = '', WITH_WORK, WITH_EDUCATION } = getConfig().config;
const isIn = (...editions: string[]) => editions.includes(APP_NAME);

const people = { screen: lazyScreen(async () => (await import('./PeopleTab')).PeopleTab) };
const values = { screen: lazyScreen(async () => (await import('./SearchTab')).SearchTab) };
const members = { screen: lazyScreen(async () => (await import('./FilteredTab')).FilteredTab) };

/** The tabs of the search. Some editions have fewer. */
export const searchTabs = {
  GlobalTab: {
    title: ({ search }) => search.global,
    screen: stackOf<'Suche', 'GlobalTab'>({
      GlobalSearchTab: { screen: lazyScreen(async () => (await import('./GlobalSearchTab')).GlobalSearchTab) },
      GlobalSearchFilteredTab: members,
    }),
  },
  NameTab: { title: ({ search }) => search.name, ...people },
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
  ...(WITH_WORK && !isIn('wuy', 'marovintel', 'polunvar', 'iwz', 'iyq', 'zuw') && {
    BrancheStack: { title: ({ search }) => search.industry, screen: stackOf<'Suche', 'BrancheStack'>({ BrancheTab: values, BrancheFilteredTab: members }) },
  }),
  ...(WITH_WORK && isIn('zaku') && {
    ActivityStack: { title: ({ search }) => search.activity, screen: stackOf<'Suche', 'ActivityStack'>({ ActivityTab: values, ActivityFilteredTab: members }) },
  }),
  ...(WITH_WORK && !isIn('marovintel', 'polunvar', 'iwz') && {
    FirmaStack: { title: ({ search }) => search.company, screen: stackOf<'Suche', 'FirmaStack'>({ FirmaTab: values, FirmaFilteredTab: members }) },
  }),
  ...(WITH_WORK && {
    BerufStack: { title: ({ search }) => search.profession, screen: stackOf<'Suche', 'BerufStack'>({ BerufTab: values, BerufFilteredTab: members }) },
  }),
  InteressenStack: { title: ({ search }) => search.hobby, screen: stackOf<'Suche', 'InteressenStack'>({ InteressenTab: values, InteressenFilteredTab: members }) },
  ...(WITH_EDUCATION && {
    StudiumStack: { title: ({ search }) => search.study, screen: stackOf<'Suche', 'StudiumStack'>({ StudiumTab: values, StudiumFilteredTab: members }) },
  }),
  ...(WITH_EDUCATION && !isIn('marovintel') && {
    UniversityStack: { title: ({ search }) => search.university, screen: stackOf<'Suche', 'UniversityStack'>({ UniversityTab: values, UniversityFilteredTab: members }) },
  }),
} satisfies TabsOf<'Suche'>;
