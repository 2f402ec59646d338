// npm run bench: how the app feels on a slow phone, beside an empty app that is built and visited in the same way.
import fs from 'node:fs';
import { installMissing } from './installMissing.mjs';

installMissing();
const { exportApp } = await import('./exportApp.mjs');
const { installBrowser } = await import('./installBrowser.mjs');
const { tsImport } = await import('tsx/esm/api');
const { measure } = await tsImport('../tests/bench/measure.ts', import.meta.url);

const browser = installBrowser();
console.log('Building the app, an empty one and a long list ...');
await exportApp('bench/app', 'web');
for (const name of ['empty', 'longList']) await exportApp(`bench/${name}`, 'web', { environment: { APP_MAIN: `tests/bench/${name}` } });

console.log('Measuring. This takes seven minutes ...\n');
const lines = await measure('dist/bench', browser);
fs.writeFileSync('dist/bench/figures.json', JSON.stringify(lines, null, 2));

const shown = (value) => (value === undefined ? '' : value.toFixed(value < 100 && value % 1 ? 1 : 0));
const print = (...cells) => console.log(cells.map((cell, index) => (index ? cell.padStart(9) : cell.padEnd(54))).join(''));
print('', 'app', 'bar', 'empty', 'ratio', 'bar');
for (const { figure, bar, app, empty, ratioBar = '', holds } of lines) {
  print(`${holds ? ' ' : '✗'} ${figure}`, shown(app), bar, shown(empty), shown(empty ? app / empty : undefined), ratioBar);
}
const missed = lines.filter(({ holds }) => !holds);
console.log(missed.length ? `\n✗ Missed: ${missed.map(({ figure }) => figure).join(', ')}.` : '\nAll bars hold.');
if (missed.length) process.exitCode = 1;
console.log('The figures are in dist/bench/figures.json.');
