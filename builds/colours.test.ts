import { editions, readEnvironment } from './environment';

const luminance = (colour: string) => {
  const [red = 0, green = 0, blue = 0] = [1, 3, 5]
    .map((at) => parseInt(colour.slice(at, at + 2), 16) / 255)
    .map((part) => (part <= 0.04045 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4));
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue;
};
const contrast = (one: string, other: string) => {
  const [dark = 0, light = 0] = [luminance(one), luminance(other)].sort((a, b) => a - b);
  return (light + 0.05) / (dark + 0.05);
};

/** What is written in each colour, and on which grounds. TINT is the touchable colour at three sixteenths over the background. */
const texts: Record<string, string[]> = {
  TEXT_PRIMARY: ['BACKGROUND', 'BACKGROUND_PRIMARY', 'BACKGROUND_SECONDARY', 'COLOR_PRIMARY', 'ICON_BACKGROUND'],
  TEXT_SECONDARY: ['BACKGROUND', 'BACKGROUND_PRIMARY', 'BACKGROUND_SECONDARY', 'COLOR_PRIMARY', 'ICON_BACKGROUND'],
  LINK_COLOR: ['BACKGROUND', 'BACKGROUND_PRIMARY', 'BACKGROUND_SECONDARY', 'COLOR_PRIMARY'],
  TOUCHABLE_PRIMARY: ['BACKGROUND', 'BACKGROUND_PRIMARY', 'BACKGROUND_SECONDARY'],
  BUTTON_ICON: ['BACKGROUND', 'BACKGROUND_SECONDARY'],
  BUTTON_PRIMARY: ['BACKGROUND', 'BACKGROUND_PRIMARY', 'BACKGROUND_SECONDARY', 'TINT'],
  BUTTON_SECONDARY: ['BACKGROUND', 'BACKGROUND_PRIMARY', 'BACKGROUND_SECONDARY'],
  ACTIVE_INPUT: ['BACKGROUND', 'BACKGROUND_PRIMARY', 'BACKGROUND_SECONDARY'],
  ERROR_PRIMARY: ['BACKGROUND', 'BACKGROUND_PRIMARY', 'BACKGROUND_SECONDARY', 'COLOR_PRIMARY'],
  ICON_BORDER: ['BACKGROUND', 'BACKGROUND_PRIMARY'],
  BUTTON_LIGHT: ['BUTTON_PRIMARY'],
  BACKGROUND: ['ADD_BACKGROUND', 'ERROR_PRIMARY', 'ICON_BORDER', 'ACTIVE_INPUT'],
  WHITE: ['BUTTON_PRIMARY', 'BUTTON_SECONDARY', 'BUTTON_ICON', 'ACTIVE_INPUT', 'ERROR_PRIMARY', 'ICON_BORDER', 'TOUCHABLE_PRIMARY', 'COLOR_SECONDARY'],
};
/** Signs without words need less. */
const signs: Record<string, string[]> = {
  COLOR_SECONDARY: ['BACKGROUND', 'BACKGROUND_SECONDARY'],
  ICON_PRIMARY: ['BACKGROUND', 'BACKGROUND_PRIMARY'],
};

const over = (ground: string, colour: string, share: number) =>
  `#${[1, 3, 5]
    .map((at) => parseInt(ground.slice(at, at + 2), 16) * (1 - share) + parseInt(colour.slice(at, at + 2), 16) * share)
    .map((part) => Math.round(part).toString(16).padStart(2, '0'))
    .join('')}`;

describe.each(editions())('%s', (edition) => {
  const environment: Record<string, string> = readEnvironment(edition);
  const colour = (role: string): string => {
    if (role === 'WHITE') return '#ffffff';
    if (role === 'TINT') return over(colour('BACKGROUND'), colour('TOUCHABLE_PRIMARY'), 0x30 / 0xff);
    return environment[role] ?? '';
  };
  const tooFaint = (pairs: Record<string, string[]>, least: number) =>
    Object.entries(pairs).flatMap(([front, grounds]) =>
      grounds
        .map((ground) => ({ pair: `${front} on ${ground}`, ratio: contrast(colour(front), colour(ground)) }))
        .filter(({ ratio }) => ratio < least)
        .map(({ pair, ratio }) => `${pair} ${ratio.toFixed(2)}`));

  test('can be read', () => {
    expect(tooFaint(texts, 4.5)).toEqual([]);
    expect(tooFaint(signs, 3)).toEqual([]);
  });
});
