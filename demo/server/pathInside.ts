import path from 'node:path';

/** The wanted file's path, unless it leads out of the folder. */
export function pathInside(folder: string, wanted: string) {
  const file = path.join(folder, wanted);
  return file.startsWith(path.join(folder, path.sep)) ? file : undefined;
}
