import { startTool } from './startTool.mjs';

/** Resolves with what the tool has printed. A tool that fails rejects with the same. */
export const runTool = (name, args, environment) =>
  new Promise((resolve, reject) => {
    const tool = startTool(name, args, { CI: '1', ...environment });
    let output = '';
    for (const stream of [tool.stdout, tool.stderr]) stream.setEncoding('utf8').on('data', (text) => (output += text));
    tool.on('close', (code) => (code === 0 ? resolve(output) : reject(new Error(output || `${name} ended with ${code}.`))));
  });
