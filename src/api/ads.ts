import { path } from './address';
import { directList, directRequest } from './directRequest';
import type { AdRecord } from './PostRecord';

export type AdActivity = 'display' | 'click';

export const getAllAds = () => directList<AdRecord>('GET', '/opt/allactive');
export const putAds = (adsId: string, activity: AdActivity) => directRequest('PUT', path`/opt/${adsId}`, { body: { activity } });
