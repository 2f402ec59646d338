// npm run bench: how the app feels on a slow phone, beside an empty app that is built and visited in the same way.
// npm run bench -- circle: only the figures with that word.
import fs from 'node:fs';
import { installMissing } from './installMissing.mjs';

installMissing();
const { exportApp } = await import('./exportApp.mjs');
const { installBrowser } = await import('./installBrowser.mjs');
const { tsImport } = await import('tsx/esm/api');
const { compared, holds, measure } = await tsImport('../tests/bench/measure.ts', import.meta.url);
const { median } = await tsImport('../tests/bench/median.ts', import.meta.url);

const browser = installBrowser();
console.log('Building the app and an empty one ...');
await exportApp('bench/app', 'web');
await exportApp('bench/empty', 'web', { environment: { APP_MAIN: 'tests/bench/empty' } });

const short = (value) => value.toFixed(value < 10 && value % 1 ? 1 : 0);
/** The middle value, and how far all of them lie apart. */
const spread = (values) => (values.length ? `${short(median(values))} (${short(Math.min(...values))}–${short(Math.max(...values))})` : '');
const print = (name, ...cells) => console.log(name.padEnd(46) + cells.map((cell) => cell.padStart(19)).join(''));

console.log('Measuring: five rounds, and all figures so far after each.');
let missed = [];
for await (const figures of measure('dist/bench', browser, process.argv.slice(2).join(' '))) {
  console.log();
  print('', 'app', 'empty app', 'compared', 'bar');
  for (const figure of figures) print(`${holds(figure) ? ' ' : '✗'} ${figure.name}`, spread(figure.app), spread(figure.empty), compared(figure).toFixed(2), figure.bar);
  fs.writeFileSync('dist/bench/figures.json', JSON.stringify(figures, null, 2));
  missed = figures.filter((figure) => !holds(figure));
}
console.log(missed.length ? `\n✗ Missed: ${missed.map(({ name }) => name).join(', ')}.` : '\nAll bars hold.');
if (missed.length) process.exitCode = 1;
console.log('The figures are in dist/bench/figures.json.');
