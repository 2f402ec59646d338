import { call, put, type ForkEffect } from 'redux-saga/effects';
import type { AdActivity } from '@/api/ads';
import { endpoints } from '@/api/endpoints';
import type { ResponseEnvelope } from '@/api/ResponseEnvelope';
import { quietly, watchAlways } from '@/state/actions/watch';
import * as ads from './adsActions';

export interface AdvertisementState {
  /** A click or a view is being reported. */
  adsIsLoading: boolean;
}

export const advertisement = (state: AdvertisementState = { adsIsLoading: false }, action: { type: string }): AdvertisementState => {
  if (ads.putAdsRequest.match(action)) return { adsIsLoading: true };
  return ads.putAdsSuccess.match(action) || ads.putAdsFailure.match(action) ? { adsIsLoading: false } : state;
};

export function* putAdsWorkerSaga({ adsId, activity }: { adsId: string; activity: AdActivity }) {
  const answer: ResponseEnvelope = yield call(endpoints.putAds, adsId, activity);
  yield put(ads.putAdsSuccess(answer));
}

export const adsWatcherSagas: ForkEffect[] = [watchAlways(ads.putAdsRequest, quietly(putAdsWorkerSaga, ads.putAdsFailure))];
