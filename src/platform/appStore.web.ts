import type { StoreEntry } from './appStore';

/** A page is always the latest one. */
export const findStoreEntry = async (): Promise<StoreEntry | undefined> => undefined;
