import { restrictionTexts, type RestrictionTexts } from '@/texts/restrictionTexts';
import { currentDictionary } from '@/texts/textCatalogue';
import { selectCommonState } from './common';
import { showResponse } from './response';
import type { AppThunk } from './store';

/** Tells a guest that something is for members only. */
export const refuseGuest = (what: keyof RestrictionTexts): AppThunk => (dispatch, getState) =>
  void dispatch(showResponse({ message: restrictionTexts(currentDictionary(), selectCommonState(getState()).restrictions)[what] }));
