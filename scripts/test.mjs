// npm test: all that has to hold. npm run check: the part of it that takes less than a minute.
// npm test -- browser FILE, npm test -- phone SCREEN: one part of it, while it is being worked on.
import os from 'node:os';
import { installMissing } from './installMissing.mjs';

installMissing();
const { exportApp } = await import('./exportApp.mjs');
const { installBrowser, installSafari } = await import('./installBrowser.mjs');
const { checkNativeProjects } = await import('./checkNativeProjects.mjs');
const { runTool } = await import('./runTool.mjs');

/** Phone builds know the demo association by this name; the tests know where it really is. */
const forPhones = { APP_HOST: 'http://app.test' };

/** What the tests in the browser open: as a rule the app. */
const pages = {
  web: {},
  'web-tinrovel': { EDITION: 'tinrovel' },
  'web-marovintel': { EDITION: 'marovintel' },
  'web-lists': { APP_MAIN: 'tests/browser/pages/lists' },
};
const pageOf = { otherEdition: 'web-tinrovel', thirdEdition: 'web-marovintel', lists: 'web-lists', uploads: 'web-lists' };

async function testPages(names, files = []) {
  if (!files.length || files.includes('safari')) installSafari();
  for (const name of new Set(names)) await exportApp(name, 'web', { environment: pages[name] });
  return runTool('playwright', ['test', '--config', 'tests/browser', ...files.map((file) => `browser/${file}`)], { CHROMIUM: installBrowser() });
}

const phone = (name, platform) => [
  [`${name}: the app starts and draws every screen`, async () => {
    await exportApp(`${platform}-js`, platform, { environment: forPhones, options: ['--no-bytecode'] });
    return runTool('playwright', ['test', '--config', 'tests/phone', '--project', platform]);
  }],
  [`${name}: the build as it goes out`, () => exportApp(platform, platform, { environment: forPhones })],
];

const quick = [
  ['Types', () => runTool('tsc', ['--noEmit'])],
  ['Lint', () => runTool('eslint', ['.', '--max-warnings', '0'])],
  ['The oldest browsers', () => runTool('checkBrowsers', [])],
  ['Unit tests', () => runTool('jest', ['--ci', '--testTimeout=120000'])],
];

/** The longest come first, so that none is left over at the end. */
const complete = () => {
  installBrowser(); // the builds before its first use take minutes
  installSafari();
  return [
    ['The app in a browser', () => testPages(Object.keys(pages))],
    ...phone('Android', 'android'),
    ...phone('iOS', 'ios'),
    ...quick.toReversed(),
    ['The native projects', checkNativeProjects],
  ];
};

/** Test runners say how many tests there were; any other step counts as one. */
function count(output, isPassed) {
  const said = (word) => Number(new RegExp(`^(?:Tests:.*?)? *(\\d+) ${word}\\b`, 'm').exec(output)?.[1] ?? 0);
  const [passed, failed] = [said('passed'), said('failed')];
  return isPassed ? [passed || 1, 0] : [passed, failed || 1];
}

const results = [];
async function run([name, step]) {
  const begin = Date.now();
  const [isPassed, output] = await step().then((text) => [true, text], (error) => [false, error.message]);
  const line = `${isPassed ? '✓' : '✗'} ${name} (${Math.round((Date.now() - begin) / 1000)} s)`;
  console.log(line);
  results.push({ line, isPassed, output, counts: count(output, isPassed) });
}

const parts = {
  check: () => quick,
  browser: (...files) => [['The app in a browser', () => testPages(files.length ? files.map((file) => pageOf[file] ?? 'web') : Object.keys(pages), files)]],
  phone: (screen = '') => [['Android', async () => {
    await exportApp('android-js', 'android', { environment: forPhones, options: ['--no-bytecode'] });
    return runTool('playwright', ['test', '--config', 'tests/phone', '--project', 'android', '--grep', screen]);
  }]],
};
const [part, ...wanted] = process.argv.slice(2);
const steps = part ? parts[part](...wanted) : complete();
const gigabytes = os.totalmem() / 2 ** 30;
const atOnce = Math.max(1, Math.floor(Math.min(os.availableParallelism() / 2, gigabytes / 4)));
const queue = [...steps];
await Promise.all(Array.from({ length: atOnce }, async () => {
  for (let step = queue.shift(); step; step = queue.shift()) await run(step);
}));

const failures = results.filter(({ isPassed }) => !isPassed);
if (failures.length) {
  for (const { line, output } of failures) console.log(`\n${line}\n\n${output}`);
  console.log(`\n${results.map(({ line }) => line).join('\n')}`);
}
const total = (index) => results.reduce((sum, { counts }) => sum + counts[index], 0);
console.log(`\n${total(0)} passed, ${total(1)} failed`);
process.exitCode = failures.length ? 1 : 0;
