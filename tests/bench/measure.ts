import { chromium, type Browser } from 'playwright-core';
import { DemoAssociation } from '../DemoAssociation';
import { bars, ratios, scenes, type Scene } from './scenes';
import { Visit } from './Visit';

type Figures = Record<string, number>;

const median = (values: number[]) => [...values].sort((one, other) => one - other)[Math.floor(values.length / 2)] ?? 0;

async function run(browser: Browser, folder: string, measure: Scene['measure'], times = 1): Promise<Figures> {
  const runs: Figures[] = [];
  const demo = await DemoAssociation.start(folder, 'large');
  while (runs.length < times) {
    const visit = await Visit.begin(browser, demo);
    runs.push(await measure(visit));
    await visit.end();
  }
  await demo.stop();
  return Object.fromEntries(Object.keys(runs[0] ?? {}).map((figure) => [figure, median(runs.map((each) => each[figure] ?? 0))]));
}

function holds(value: number | undefined, bar: string) {
  const limit = Number(bar.replace(/^\D*/, ''));
  if (value === undefined) return false;
  return bar.startsWith('≥') ? Math.round(value) >= limit : value <= limit;
}

/** Runs every scene on the pages in `folder` and returns a line for each figure. */
export async function measure(folder: string, executablePath: string) {
  const browser = await chromium.launch({ executablePath, chromiumSandbox: process.getuid?.() !== 0 });
  const [app, empty]: [Figures, Figures] = [{}, {}];
  for (const { of, measure: onApp, measureEmpty, times } of scenes) {
    Object.assign(app, await run(browser, `${folder}/${of}`, onApp, times));
    if (measureEmpty) Object.assign(empty, await run(browser, `${folder}/empty`, measureEmpty, times));
  }
  await browser.close();
  const limits = new Map(Object.entries(ratios));
  return Object.entries(bars).map(([figure, bar]) => {
    const line = { figure, bar, app: app[figure], empty: empty[figure], ratioBar: limits.get(figure) };
    const ratio = line.app && line.empty && line.app / line.empty;
    return { ...line, holds: holds(line.app, bar) || (line.ratioBar !== undefined && holds(ratio, line.ratioBar)) };
  });
}
