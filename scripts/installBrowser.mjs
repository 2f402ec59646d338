import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import { chromium } from 'playwright-core';
import { findBrowser, hasSafari } from './findBrowser.js';

const isRoot = process.getuid?.() === 0;
const isDebian = fs.existsSync('/etc/os-release') && /^ID=debian$/m.test(fs.readFileSync('/etc/os-release', 'utf8'));

const run = (command, ...args) => spawnSync(command, args, { stdio: 'inherit' }).status === 0;
const installPackages = (...names) => run('apt-get', 'update', '-qq') && run('apt-get', 'install', '-y', '-qq', '--no-install-recommends', ...names);

function insist(isInstalled) {
  if (isInstalled) return;
  console.error('No browser could be installed. Install Chromium or Chrome, or name one: CHROMIUM=/path/to/chrome npm test');
  process.exit(1);
}

/** Makes sure that there is a browser for the tests, and tells where it lies. */
export function installBrowser() {
  const own = chromium.executablePath();
  const found = findBrowser() ?? (fs.existsSync(own) ? own : undefined);
  if (found) return found;
  if (isRoot && isDebian) {
    console.log('No Chromium or Chrome here: installing the one of the system ...');
    insist(installPackages('chromium'));
    return findBrowser();
  }
  console.log('No Chromium or Chrome here: downloading one for the tests ...');
  insist(run(process.execPath, 'node_modules/@playwright/test/cli.js', 'install', ...(isRoot ? ['--with-deps'] : []), 'chromium'));
  return own;
}

/** Only Debian brings Safari's engine as a package; where it can't be had, its test is left out. */
export function installSafari() {
  if (hasSafari() || !isRoot || !isDebian) return;
  console.log("Installing Safari's engine ...");
  if (!installPackages('webkit2gtk-driver', 'xvfb')) console.log('It could not be installed.');
}
