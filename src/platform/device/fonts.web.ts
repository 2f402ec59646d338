import cyrillic from '@fontsource-variable/onest/files/onest-cyrillic-wght-normal.woff2';
import latinExtended from '@fontsource-variable/onest/files/onest-latin-ext-wght-normal.woff2';
import latin from '@fontsource-variable/onest/files/onest-latin-wght-normal.woff2';

const weights = { 'Onest-Regular': '400', 'Onest-Medium': '500', 'Onest-Bold': '700' };
const alphabets: [file: string, characters: string][] = [
  [latin, 'U+0000-00FF,U+0131,U+0152-0153,U+02C6,U+02DA,U+02DC,U+2000-206F,U+20AC,U+2122,U+2212'],
  [latinExtended, 'U+0100-0130,U+0132-0151,U+0154-02BA,U+1E00-1E9F'],
  [cyrillic, 'U+0400-045F,U+0490-0491,U+2116'],
];

/** Otherwise the font draws nothing for "* * *", and a currency's sign for "*EUR*". */
const withoutJoinedSigns = '*{font-variant-ligatures:no-contextual!important}';

/**
 * To be called after the first paint. One file holds all weights of an alphabet, and the browser fetches only the
 * alphabets that it has to show; until then, and for all others, the system's font stands in.
 */
export function loadFonts() {
  const faces = Object.entries(weights).flatMap(([name, weight]) =>
    alphabets.map(([file, characters]) =>
      `@font-face{font-family:${name};font-weight:${weight};font-display:swap;src:url(${file});unicode-range:${characters}}`));
  const style = document.createElement('style');
  style.textContent = faces.join('') + withoutJoinedSigns;
  document.head.append(style);
}
