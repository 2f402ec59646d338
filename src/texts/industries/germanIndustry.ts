import { isIndustry } from './Industry';

/** Profiles keep an industry in the member's language. Its areas are stored under the German label. */
export async function germanIndustry(stored: string): Promise<string> {
  if (isIndustry(stored)) return stored;
  const [{ ENG }, { ITA }, { FRA }, { HNG }, { SP }, { KOR }, { JAP }, { CIN }, { POL }, { RUS }, { NLD }, { NOR }] = await Promise.all([
    import('./ENG'),
    import('./ITA'),
    import('./FRA'),
    import('./HNG'),
    import('./SP'),
    import('./KOR'),
    import('./JAP'),
    import('./CIN'),
    import('./POL'),
    import('./RUS'),
    import('./NLD'),
    import('./NOR'),
  ]);
  const labels = [ENG, ITA, FRA, HNG, SP, KOR, JAP, CIN, POL, RUS, NLD, NOR].flatMap((table) => Object.entries(table));
  return labels.find(([, label]) => label === stored)?.[0] ?? stored;
}
