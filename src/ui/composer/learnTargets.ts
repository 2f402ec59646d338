import { getAppValues, lacksSettings } from '@/state/common';
import { getKreiseToPost } from '@/state/news/news';
import type { AppThunk } from '@/state/store';

/** Loads the circles to post to, where the start of the app couldn't. A post without any would go to everybody. */
export const learnTargets = (): AppThunk<Promise<void>> => async (dispatch, getState) => {
  if (lacksSettings(getState())) await dispatch(getAppValues({ quiet: true, sparesServer: true })).unwrap();
  const { common, news } = getState();
  if (common.newsfeed_popup && !news.kreiseForNewsAreKnown) await dispatch(getKreiseToPost()).unwrap();
};
