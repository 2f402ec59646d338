/*
 * Compares the installed version with the store's by asking the back end, then shows a message and
 * opens the store if an update is needed. Only then is the result true; a caught error is reported
 * and gives false.
 */
import { checkIsUpdateNeeded } from '@/api/updates';
import { findStoreEntry, openStore } from '@/platform/device/appStore';
import { captureException } from '@/platform/device/crash';
import { showResponse } from '@/state/response';
import { store } from '@/state/store';
import { loadDictionary } from '@/texts/textCatalogue';

/** Sends the member to the store if the back end refuses the installed version. */
export async function checkForUpdates() {
  try {
    const entry = await findStoreEntry();
    // Without a store entry the back end isn't asked.
    if (!entry || !(await checkIsUpdateNeeded(entry.installed, entry.latest))) return false;
    const { storeUrl } = entry;
    const { responseHandler } = await loadDictionary();
    // The message carries the address too, so closing it opens the store again.
    store.dispatch(showResponse({ message: responseHandler.appNeedsUpdate, storeUrl }));
    openStore(storeUrl);
    return true;
  } catch (error) {
    console.warn('ERROR ON CHECKING FOR UPDATES', error);
    captureException(error);
    return false;
  }
}
