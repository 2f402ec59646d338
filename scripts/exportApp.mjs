import fs from 'node:fs';
import { runTool } from './runTool.mjs';

/** Builds the app as it goes out, into `dist/<name>`. What lies there stays whole until the new one is. */
export async function exportApp(name, platform, { environment = {}, options = [] } = {}) {
  const folder = `dist/${name}`;
  const unfinished = `${folder}-unfinished`;
  fs.rmSync(unfinished, { recursive: true, force: true });
  const output = await runTool('expo', ['export', '--platform', platform, '--output-dir', unfinished, ...options], environment);
  fs.rmSync(folder, { recursive: true, force: true });
  fs.renameSync(unfinished, folder);
  return output;
}
