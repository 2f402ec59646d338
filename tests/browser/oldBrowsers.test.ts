import fs from 'node:fs';
import { expect, test } from '@playwright/test';

const scripts = 'dist/web/_expo/static/js/web';

/** One such piece keeps a browser from reading the whole script: patterns that look back or have modes of their own, and blocks of a class. */
const unreadable = /.{0,40}(\(\?<[=!]|\(\?[ims]*-?[ims]+:|\bstatic\s*\{).{0,40}/g;

test('the oldest browsers can read every script, also those of the packages', () => {
  const found = fs.readdirSync(scripts).flatMap((name) => fs.readFileSync(`${scripts}/${name}`, 'utf8').match(unreadable) ?? []);
  expect(found).toEqual([]);
});
