/** The organisers whose events a member follows. Nothing asks for them yet. */
export interface SubscriptionsState {
  zorvelSubs: unknown[];
  customSubs: unknown[];
  subsIsLoading: boolean;
  subscriptionIsLoading: boolean;
}

const initialState: SubscriptionsState = { zorvelSubs: [], customSubs: [], subsIsLoading: false, subscriptionIsLoading: false };

export const subscriptions = (state = initialState) => state;
