import * as auth from './authActions';
import { hideResponse, showResponse } from './response';
import * as users from './usersActions';

/** The creators of the classic actions of all features. */
export const actionCreators = {
  ...auth,
  ...users,
  showResponse,
  hideResponse,
};
