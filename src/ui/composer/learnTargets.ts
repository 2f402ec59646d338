import { getAppValues, lacksSettings } from '@/state/common';
import { getKreiseToPost } from '@/state/news/news';
import type { AppThunk } from '@/state/store';

/** For a launch that couldn't load where posts of the main feed may go. Without knowing, they would go to everybody. */
export const learnTargets = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (lacksSettings(getState())) await dispatch(getAppValues({ quiet: true, sparesServer: true })).unwrap();
  const { common, news } = getState();
  if (common.newsfeed_popup && !news.kreiseForNewsAreKnown) await dispatch(getKreiseToPost()).unwrap();
};
