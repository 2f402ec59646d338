import { PermissionsAndroid, Platform } from 'react-native';
import { config } from '@/platform/config';
import { checkStatus } from './FileRefused';

export interface RemoteFile {
  address: string;
  /** The file's name, without a folder. */
  name: string;
  type: string;
  headers?: Record<string, string>;
}

const isAndroid = Platform.OS === 'android';
const { APP_FULL_NAME = '' } = config;

function signOf(address: string) {
  let sum = 0;
  for (const letter of address) sum = (Math.imul(sum, 31) + letter.charCodeAt(0)) >>> 0;
  return sum.toString(36);
}

/** Each address has a folder of its own, since two files may have the same name. */
async function placeOf({ address, name }: RemoteFile) {
  const { default: blobUtil } = await import('react-native-blob-util');
  const { fs } = blobUtil;
  const folder = `${isAndroid ? fs.dirs.DownloadDir : fs.dirs.DocumentDir}/${signOf(address)}`;
  return { blobUtil, fs, folder, path: `${folder}/${name}` };
}

/** Android's download manager writes under the final name from the start. This file marks a whole download, and holds the path of the member's copy. */
const completeMark = (path: string) => `${path}.complete`;

export async function isDownloaded(file: RemoteFile) {
  const { fs, path } = await placeOf(file);
  return fs.exists(isAndroid ? completeMark(path) : path);
}

async function downloadOnIos(file: RemoteFile) {
  const { blobUtil, fs, folder, path } = await placeOf(file);
  const unfinished = `${fs.dirs.CacheDir}/${signOf(file.address)}.download`;
  try {
    const answer = await blobUtil.config({ path: unfinished, indicator: true }).fetch('GET', file.address, file.headers);
    checkStatus(answer.info().status);
    await fs.unlink(folder).catch(() => {}); // iOS moves nothing over an existing file
    await fs.mkdir(folder);
    await blobUtil.ios.excludeFromBackupKey(folder).catch(() => {}); // a new phone can download it again
    await fs.mv(unfinished, path);
  } finally {
    await fs.unlink(unfinished).catch(() => {});
  }
}

/** Before Android 10, the member may refuse this, and the package may leave an empty file for names with blanks or umlauts. */
async function copyOnOldAndroid({ fs, path }: Awaited<ReturnType<typeof placeOf>>, name: string) {
  if ((await PermissionsAndroid.request('android.permission.WRITE_EXTERNAL_STORAGE')) !== 'granted') return '';
  const folder = `${fs.dirs.LegacyDownloadDir}/${APP_FULL_NAME}`;
  await fs.mkdir(folder).catch(() => {}); // the folder may exist
  await fs.cp(path, `${folder}/${name}`);
  return `${folder}/${name}`;
}

/** Keeps one copy for the app, and one in the member's folder for downloads. */
async function downloadOnAndroid(file: RemoteFile) {
  const place = await placeOf(file);
  const { blobUtil, fs, folder, path } = place;
  const { address, name, type, headers } = file;
  await fs.unlink(folder).catch(() => {});
  const addAndroidDownloads = {
    useDownloadManager: true,
    notification: true,
    title: name,
    description: `File downloaded by ${APP_FULL_NAME}`,
    mime: type,
    path,
  };
  await blobUtil.config({ addAndroidDownloads }).fetch('GET', address, headers);
  const copy = Number(Platform.Version) < 29
    ? await copyOnOldAndroid(place, name)
    : await blobUtil.MediaCollection.copyToMediaStore({ name, parentFolder: APP_FULL_NAME, mimeType: type }, 'Download', path);
  await fs.writeFile(completeMark(path), copy);
}

export const download = isAndroid ? downloadOnAndroid : downloadOnIos;

/** No app opens this type. Without any, Android goes by the ending of the name. */
const unknownType = 'application/octet-stream';
const typeForAndroid = ({ type }: RemoteFile) => (type === unknownType ? null : type) as string;

export async function openDownload(file: RemoteFile) {
  const { blobUtil, path } = await placeOf(file);
  if (isAndroid) await blobUtil.android.actionViewIntent(path, typeForAndroid(file));
  else await blobUtil.ios.openDocument(path).catch(() => blobUtil.ios.presentOptionsMenu(path)); // without an app for it, the file can still be saved or sent
}

/** On Android, also removes the member's copy. Other files of the same name have a number. */
export async function removeDownload(file: RemoteFile) {
  const { fs, folder, path } = await placeOf(file);
  const copy = isAndroid && String(await fs.readFile(completeMark(path), 'utf8'));
  await fs.unlink(folder);
  if (copy) await fs.unlink(copy).catch(() => {}); // the member may have moved it
}
