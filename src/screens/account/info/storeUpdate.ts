import { useEffect, useState } from 'react';
import { findStoreEntry } from '@/platform/device/appStore';
import { captureException } from '@/platform/device/crash';

const partsOf = (version: string) => version.split('.').map(Number);

/** 1.10 comes after 1.9. */
export function isNewer(latest: string, installed: string) {
  const [theirs, ours] = [partsOf(latest), partsOf(installed)];
  const place = theirs.findIndex((part, index) => part !== (ours[index] ?? 0));
  return (theirs[place] ?? 0) > (ours[place] ?? 0);
}

/** The app's page in the store, if a newer version waits there. */
export function useStoreUpdate() {
  const [storeUrl, setStoreUrl] = useState<string>();
  useEffect(() => {
    const look = async () => {
      const entry = await findStoreEntry();
      if (entry && isNewer(entry.latest, entry.installed)) setStoreUrl(entry.storeUrl);
    };
    look().catch(captureException);
  }, []);
  return storeUrl;
}
