import { hideResponse, showResponse } from './response';

/** The creators of the classic actions of all features. */
export const actionCreators = {
  showResponse,
  hideResponse,
};
