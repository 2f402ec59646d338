// npm start: the app with a demo association behind it, at one address.
import net from 'node:net';
import readline from 'node:readline';
import { readEnvironment } from '../builds/environment.js';
import { installMissing } from './installMissing.mjs';
import { startTool } from './startTool.mjs';

/** What the bundler says at each start and each visit. */
const chatter = [
  /^\s*$/,
  /^(Starting |React Compiler|Waiting on |Logs for |Web Bundled )/,
  /^warn - .*experimental features/i, // of Tailwind, in tailwind.config.js
  /Found screens with the same name|^\w+, \w+ > \w+$|^This can cause confusing behavior/, // of the navigation
  /React DevTools|Running application "main"|^ \{"hydrate"|^Development-level warnings|^Performance optimizations/,
];
const withoutColours = (text) => text.replace(/\x1b\[[\d;]*m/g, '');

/** The bundler would say it twice, among other things. */
function checkEdition() {
  try {
    readEnvironment();
  } catch ({ message }) {
    console.error(message);
    process.exit(1);
  }
}

const freePort = () =>
  new Promise((resolve, reject) => {
    const server = net.createServer().once('error', reject);
    server.listen(0, '127.0.0.1', () => {
      const { port } = server.address();
      server.close(() => resolve(port));
    });
  });

function startBundler(port) {
  const bundler = startTool('expo', ['start', '--port', port, '--localhost'], { CI: undefined, EXPO_UNSTABLE_HEADLESS: '1', WITH_DEMO: '1' });
  const show = (line) => {
    if (!chatter.some((known) => known.test(withoutColours(line)))) console.log(line);
  };
  for (const input of [bundler.stdout, bundler.stderr]) readline.createInterface({ input }).on('line', show);
  bundler.on('exit', (code) => {
    console.error(`The bundler has ended (${code}).`);
    process.exit(1);
  });
  process.on('exit', () => bundler.kill());
}

async function startAssociation(page) {
  const { tsImport } = await import('tsx/esm/api');
  const { startDemo } = await tsImport('../demo/startDemo.ts', import.meta.url);
  const wanted = Number(process.env.PORT || 4100);
  for (let port = wanted; ; port++) {
    try {
      const demo = await startDemo({ port, page, size: process.env.DEMO_SIZE });
      if (port !== wanted) console.log(`Port ${wanted} is taken by another program, so the app is at port ${port}.`);
      return demo;
    } catch (error) {
      if (error.code !== 'EADDRINUSE' || port > wanted + 50) throw error;
    }
  }
}

/** Has the scripts of the first screens built, so that the first visit doesn't wait for them. Tells whether that went well. */
async function buildPage(address) {
  const load = (script) => fetch(new URL(script, address));
  for (;;) {
    const page = await fetch(address);
    const script = page.ok && /<script src="([^"]+)"/.exec(await page.text())?.[1];
    if (script) {
      const main = await load(script);
      const screens = (await main.text()).match(/(?<=")\/src\/[^"?]*Navigator\.bundle[^"]*/g) ?? [];
      return [main, ...(await Promise.all(screens.map(load)))].every(({ ok }) => ok);
    }
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
}

for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) process.on(signal, () => process.exit());

installMissing();
checkEdition();
console.log('Building the app ...');
const port = await freePort();
startBundler(port);
const { address } = await startAssociation({ proxy: `http://127.0.0.1:${port}` });
const isBuilt = await buildPage(address);

console.log(`
${isBuilt ? 'The app is ready:' : 'The app does not build yet. As soon as that is mended, it is here:'}

${address}

Sign in as anna@example.org, bert@example.org, cem@example.org or the guest gabi@example.org.
The password of all four is Demo-1234, the invitation code for registering is DEMO.
What the association would have mailed is at ${address}/demo/mails. Ctrl-C ends the app.
`);
