import fs from 'node:fs';
import path from 'node:path';

export type Platform = 'android' | 'ios';

export const versionOf = (name: string) =>
  (JSON.parse(fs.readFileSync(`node_modules/${name}/package.json`, 'utf8')) as { version: string }).version;

/** The exported script of a phone's app, as text. */
export function readBundle(platform: Platform) {
  const folder = `dist/${platform}-js/_expo/static/js/${platform}`;
  const script = fs.readdirSync(folder).find((file) => file.endsWith('.js'));
  if (!script) throw new Error(`${folder} holds no script.`);
  return fs.readFileSync(path.join(folder, script), 'utf8');
}
