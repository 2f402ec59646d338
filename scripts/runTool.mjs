import os from 'node:os';
import { startTool } from './startTool.mjs';

/** Resolves with what the tool has printed. A tool that fails rejects with the same. */
export const runTool = (name, args, environment) =>
  new Promise((resolve, reject) => {
    const tool = startTool(name, args, { CI: '1', ...environment });
    // The app in a browser or on a phone keeps an eye on the clock: what is built or checked beside it stands back.
    if (name !== 'playwright') os.setPriority(tool.pid, os.constants.priority.PRIORITY_BELOW_NORMAL);
    let output = '';
    for (const stream of [tool.stdout, tool.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text));
    tool.on('close', (code) => (code === 0 ? resolve(output) : reject(new Error(output || `${name} ended with ${code}.`))));
  });
