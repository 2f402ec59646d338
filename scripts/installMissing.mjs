// Runs before any package is there, so it uses none.
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';

const packagesOf = (lockFile) =>
  fs.existsSync(lockFile) ? JSON.parse(fs.readFileSync(lockFile, 'utf8')).packages : {};

/** Optional packages are left out: some of them belong to other systems. */
function isComplete() {
  const installed = packagesOf('node_modules/.package-lock.json');
  return Object.entries(packagesOf('package-lock.json')).every(
    ([folder, { version, optional }]) => !folder || optional || installed[folder]?.version === version,
  );
}

export function installMissing() {
  if (isComplete()) return;
  console.log('Installing the packages that are missing. This takes about a minute ...');
  const { status } = spawnSync('npm', ['ci', '--no-progress', '--loglevel=error'], { stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) {
    console.error('The packages could not be installed. Is this machine online?');
    process.exit(1);
  }
}
