import { chromium } from 'playwright-core';
import { DemoAssociation } from '../DemoAssociation';
import { median } from './median';
import { scenes, type Scene } from './scenes';
import { Visit } from './Visit';

const rounds = 5;

export interface Figure {
  name: string;
  bar: string;
  app: number[];
  empty: number[];
}

/** What the bar is for: how many times the empty app's value, or the value itself. */
export const compared = ({ bar, app, empty }: Figure) => (bar.endsWith('×') ? median(app) / median(empty) : median(app));

export function holds(figure: Figure) {
  const [kind, limit = ''] = figure.bar.split(' ');
  const value = compared(figure);
  return kind === '≥' ? value >= Number(limit) : value <= Number(limit);
}

/** Runs the scenes with a figure whose name holds the word on the pages in `folder`, in turns with the empty app. Tells the figures so far after each of five rounds. */
export async function* measure(folder: string, executablePath: string, word: string) {
  const isWanted = ({ figures }: Scene) => Object.keys(figures).some((name) => name.toLowerCase().includes(word.toLowerCase()));
  const wanted = scenes.filter(isWanted).map((scene) => ({
    ...scene,
    figures: Object.entries(scene.figures).map(([name, bar]): Figure => ({ name, bar, app: [], empty: [] })),
  }));
  const browser = await chromium.launch({ executablePath, chromiumSandbox: process.getuid?.() !== 0 });
  const demos = await Promise.all(['app', 'empty'].map((name) => DemoAssociation.start(`${folder}/${name}`, 'large')));
  for (let round = 0; round < rounds; round++) {
    const [member, other] = demos.map((demo) => new Visit(browser, demo)) as [Visit, Visit];
    for (const { figures, app, empty } of wanted) {
      (await app(member)).forEach((value, place) => figures[place]?.app.push(value));
      (await empty?.(other))?.forEach((value, place) => figures[place]?.empty.push(value));
    }
    await member.end();
    await other.end();
    yield wanted.flatMap(({ figures }) => figures);
  }
  await browser.close();
  for (const demo of demos) await demo.stop();
}
