import type { StoreEntry } from './appStore';

/** A page is always the latest one. */
export const findStoreEntry = async (): Promise<StoreEntry | undefined> => undefined;
export const openStore = (_storeUrl: string) => {};
