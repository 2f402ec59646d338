import type { UserProfile } from '@/api/UserProfile';

/** A screen of a stack that is a route itself. */
type Inner<Screens> = { [Name in keyof Screens]: { screen: Name; params?: Screens[Name] } }[keyof Screens];

/**
 * Every place of the app that something leads to, with what it has to be told. A route is there once its capability
 * is: until then, and for guests where it is for members only, whatever leads to it does nothing.
 */
export type Routes = {
  SignIn: { email?: string; redirectTo?: string } | undefined;
  SignUp: undefined;
  SignUpPage: { withCode: boolean; isGuest: boolean };
  ResetPassword: { email: string } | undefined;
  /** From a mailed link, signed in or not. */
  ChangePasswordScreen: { token: string; email: string };

  Posts: undefined;
  Calendar: Inner<{
    CalendarScreen: undefined;
    Event: { event: { _id: string }; backRoute?: RouteName };
    EventParticipants: { event: { _id: string }; prevScreen?: string };
  }>;
  Dialogs: undefined;
  Profile: undefined;
  MapScreen: undefined;
  MentoringScreen: Inner<{ InfoTab: undefined }> | undefined;
  KreiseStack: Inner<{ Kreise: undefined; CreateKreise: undefined }>;
  Suche: { screen: string; params?: object } | undefined;
  ContactsScreen: undefined;
  Documents: { preopenedUri?: string; preopenedFolder?: { id: string; title: string } } | undefined;
  Requests: undefined;
  Details: Inner<{
    Details: { userId: string; receiver?: UserProfile; route?: RouteName; params?: object };
    Report: { user: UserProfile; route?: RouteName };
  }>;
  Comments: { postId?: string; post?: { _id: string }; kreiseId?: string; backRoute?: RouteName };
  KreisePostsStack: Inner<{ KreisePosts: { kreiseId: string; kreiseDesc?: string; fromFeed?: boolean; backRoute?: RouteName } }>;
  RequestDetails: { type: string; sender: string };
  OutRequest: { user: UserProfile; route?: RouteName };
  AppInfoScreen: undefined;
  DialogPanel: { userId?: string; receiver?: UserProfile };
  ServerIsDown: undefined;
};

export type RouteName = keyof Routes;

/** A route with what it takes, as given to a navigation. */
export type Destination = {
  [Name in RouteName]: undefined extends Routes[Name] ? [name: Name, params?: Routes[Name]] : [name: Name, params: Routes[Name]];
}[RouteName];

/** Routes that can be opened by their name alone. */
export type PlainRoute = { [Name in RouteName]: undefined extends Routes[Name] ? Name : never }[RouteName];

declare global {
  namespace ReactNavigation {
    // eslint-disable-next-line @typescript-eslint/no-empty-object-type
    interface RootParamList extends Routes {}
  }
}
