/*
 * Lists the ads and counts their use, where any activity but click counts as a display.
 */
import { open } from '../server/router';

export const adRoutes = [
  open.get('/opt/allactive', ({ data }) => data.ads.all),
  open.put('/opt/:adId', ({ data, params, sent }) => {
    const ad = data.ads.find(params.adId);
    if (sent<{ activity: string }>().activity === 'click') ad.clicked += 1;
    else ad.displayed += 1;
    return ad;
  }),
];
