import * as ads from './adsActions';
import * as auth from './authActions';
import * as likes from './likesActions';
import { hideResponse, showResponse } from './response';
import * as users from './usersActions';

/** The creators of the classic actions of all features. */
export const actionCreators = {
  ...auth,
  ...users,
  ...ads,
  ...likes,
  showResponse,
  hideResponse,
};
