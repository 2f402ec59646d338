import { config } from '@/platform/config';
import { storage } from '@/platform/storage/storage';
import { readAddress } from './linkedAddress';

/** Whether an address is the association's own. Its private files may share a host with those of strangers. */
export function isOwnAddress(address: string) {
  const { SERVER_PATH, API, WEB_APP_LINK } = config;
  const hosts = [SERVER_PATH, API, WEB_APP_LINK].map((own) => readAddress(own)?.origin);
  const privateFiles = readAddress(`${storage.getString('s3Prefix')}/`)?.href;
  const { origin, href } = new URL(address);
  return hosts.includes(origin) || (privateFiles !== undefined && href.startsWith(privateFiles));
}
