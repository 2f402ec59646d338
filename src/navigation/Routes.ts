import type { EventRecord } from '@/api/EventRecord';
import type { MentoringMember, MentoringRequest } from '@/api/mentoring';
import type { RequestType } from '@/api/requests';
import type { SharedCategory } from '@/api/search';
import type { UserProfile } from '@/api/UserProfile';

type Params<Told> = undefined extends Told ? { params?: Told } : { params: Told };

/**
 * A screen within a route that is a stack or has tabs. Opened from outside, it lies on the first screen of its stack. With `alone` it
 * doesn't, as where the first screen would need params of its own.
 */
export type Inner<Screens> = { [Name in keyof Screens]: { screen: Name; alone?: true } & Params<Screens[Name]> }[keyof Screens];

export type InnerName<Place> = Place extends { screen: infer Name extends string } ? Name : never;

/** The params of a screen within a place, or without a name those of the place. */
export type ParamsOf<Place, Name> = [Name] extends [never] ? Place : Place extends { screen: Name; params?: infer Told } ? Told : never;

/** A table of the screens within a route, or within one of its tabs. */
export type InnerTable<Name extends RouteName, Tab extends InnerName<Routes[Name]>, Entry> = Readonly<Partial<Record<InnerName<ParamsOf<Routes[Name], Tab>>, Entry>>>;

interface SharedValue {
  entity: SharedCategory;
  /** As it is stored, such as a town or a country's code. */
  id: string;
  /** What members call it, if that differs from `id`. */
  value?: string;
  /** The list whose lines stand below the members' names. */
  propRoute?: string;
}

type ValueStack<Name extends string> = Inner<Record<`${Name}Tab`, undefined> & Record<`${Name}FilteredTab`, SharedValue>> | undefined;

/** All routes with their params. Leading to a route does nothing while its screen doesn't exist, or if guests don't have it. */
export interface Routes {
  SignIn: { email?: string; redirectTo?: string } | undefined;
  SignUp: undefined;
  SignUpPage: { withCode: boolean; isGuest: boolean };
  ResetPassword: { email: string } | undefined;
  /** Opened by a mailed link, signed in or not. */
  ChangePasswordScreen: { token: string; email: string };

  Posts: undefined;
  Calendar: Inner<{
    CalendarScreen: undefined;
    Event: { event: EventRecord; backRoute?: BackRoute };
    EventParticipants: { event: EventRecord; backRoute?: BackRoute };
    PartParticipants: { event: EventRecord; preunfolded?: string; backRoute?: BackRoute };
    NewEvent: { event?: EventRecord; currentDate?: string; backRoute?: BackRoute };
  }>;
  Dialogs: Inner<{ Dialogs: undefined; CreateDialog: undefined }> | undefined;
  Profile: Inner<{
    ProfileTabs: Inner<{
      ProfileTab: undefined;
      ClubsTab: undefined;
      WorkTab: undefined;
      StudyTab: undefined;
      InterestsTab: undefined;
      NotificationsTab: undefined;
      PrivacyTab: undefined;
    }> | undefined;
    UpdatePassword: undefined;
  }> | undefined;
  MapScreen: undefined;
  MentoringScreen: Inner<{
    InfoTab: undefined;
    NewsTab: undefined;
    ProfileTab: undefined;
    SearchTab: Inner<{
      MentoringSearchScreen: undefined;
      MentoringProfileDetailsScreen: { user: MentoringMember; mentoringRegions?: string[]; backRoute?: BackRoute };
    }> | undefined;
    MentorTab: Inner<{
      MentoringRequestsScreen: undefined;
      /** Without a `request`, the member writes a new one. */
      MentoringRequestDetailsScreen: { user: MentoringMember; request?: MentoringRequest; mentoringRegions?: string[]; backRoute?: BackRoute };
    }> | undefined;
  }> | undefined;
  KreiseStack: Inner<{ Kreise: undefined; CreateKreise: undefined }> | undefined;
  Suche: Inner<{
    GlobalTab: Inner<{ GlobalSearchTab: undefined; GlobalSearchFilteredTab: SharedValue }> | undefined;
    NameTab: undefined;
    KorporationStack: Inner<{ KorporationTab: undefined; ZorvelScreen: { id: string; backRoute?: BackRoute } }> | undefined;
    FunctionStack: ValueStack<'Function'>;
    StadtStack: ValueStack<'Stadt'>;
    PostCodeTab: undefined;
    LandStack: ValueStack<'Land'>;
    BrancheStack: ValueStack<'Branche'>;
    ActivityStack: ValueStack<'Activity'>;
    FirmaStack: ValueStack<'Firma'>;
    BerufStack: ValueStack<'Beruf'>;
    InteressenStack: ValueStack<'Interessen'>;
    StudiumStack: ValueStack<'Studium'>;
    UniversityStack: ValueStack<'University'>;
  }> | undefined;
  ContactsScreen: undefined;
  Documents: { preopenedUri?: string; preopenedFolder?: { id: string; title: string } } | undefined;
  Requests: undefined;
  Details: Inner<{
    Details: { userId: string; receiver?: UserProfile; backRoute?: BackRoute };
    /** `backRoute` is missing if the member's page leads there. */
    Report: { user: UserProfile; backRoute?: BackRoute };
  }>;
  Comments: { postId: string; backRoute?: BackRoute };
  KreisePostsStack: Inner<{ KreisePosts: { kreiseId: string; backRoute?: BackRoute }; KreiseInfoScreen: { kreiseId: string } }>;
  /** `sender` is always the other member. */
  RequestDetails: { type: RequestType; sender: UserProfile };
  OutRequest: { user: UserProfile; backRoute?: BackRoute };
  AppInfoScreen: undefined;
  DialogPanel: { userId: string; receiver?: UserProfile };
  ServerIsDown: { backRoute?: BackRoute } | undefined;
}

export type RouteName = keyof Routes;

export type Destination = {
  [Name in RouteName]: undefined extends Routes[Name] ? [name: Name, params?: Routes[Name]] : [name: Name, params: Routes[Name]];
}[RouteName];

export type PlainRoute = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];

/** Where a back arrow leads: `navigationService.here()` of whoever opens the screen. */
export type BackRoute = PlainRoute | Destination;

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends Routes {}
  }
}
