import type { AdActivity } from '@/api/ads';
import type { ResponseEnvelope } from '@/api/ResponseEnvelope';
import { classicAction, failureOf } from '@/state/actions/classicAction';

export const putAdsRequest = classicAction('PUT_ADS_REQUEST', (adsId: string, activity: AdActivity) => ({ adsId, activity }));
export const putAdsSuccess = classicAction('PUT_ADS_SUCCESS', (ads: ResponseEnvelope) => ({ ads }));
export const putAdsFailure = failureOf('PUT_ADS_FAILURE');
