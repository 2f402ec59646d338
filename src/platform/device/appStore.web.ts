import type { StoreEntry } from './appStore';

/** A page needs no update. */
export const findStoreEntry = async (): Promise<StoreEntry | undefined> => undefined;
export const openStore = (_storeUrl: string) => {};
