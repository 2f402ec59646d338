import poppinsLight from '@fontsource/poppins/files/poppins-latin-300-normal.woff2';
import poppinsRegular from '@fontsource/poppins/files/poppins-latin-400-normal.woff2';
import poppinsMedium from '@fontsource/poppins/files/poppins-latin-500-normal.woff2';
import poppinsBold from '@fontsource/poppins/files/poppins-latin-700-normal.woff2';
import poppinsLightExtended from '@fontsource/poppins/files/poppins-latin-ext-300-normal.woff2';
import poppinsRegularExtended from '@fontsource/poppins/files/poppins-latin-ext-400-normal.woff2';
import poppinsMediumExtended from '@fontsource/poppins/files/poppins-latin-ext-500-normal.woff2';
import poppinsBoldExtended from '@fontsource/poppins/files/poppins-latin-ext-700-normal.woff2';
import robotoLight from '@fontsource/roboto/files/roboto-latin-300-normal.woff2';
import robotoRegular from '@fontsource/roboto/files/roboto-latin-400-normal.woff2';
import robotoMedium from '@fontsource/roboto/files/roboto-latin-500-normal.woff2';
import robotoBold from '@fontsource/roboto/files/roboto-latin-700-normal.woff2';
import robotoLightExtended from '@fontsource/roboto/files/roboto-latin-ext-300-normal.woff2';
import robotoRegularExtended from '@fontsource/roboto/files/roboto-latin-ext-400-normal.woff2';
import robotoMediumExtended from '@fontsource/roboto/files/roboto-latin-ext-500-normal.woff2';
import robotoBoldExtended from '@fontsource/roboto/files/roboto-latin-ext-700-normal.woff2';

const files: Record<string, [latin: string, extended: string]> = {
  'Poppins-Bold': [poppinsBold, poppinsBoldExtended],
  'Poppins-Light': [poppinsLight, poppinsLightExtended],
  'Poppins-Medium': [poppinsMedium, poppinsMediumExtended],
  'Poppins-Regular': [poppinsRegular, poppinsRegularExtended],
  'Roboto-Bold': [robotoBold, robotoBoldExtended],
  'Roboto-Light': [robotoLight, robotoLightExtended],
  'Roboto-Medium': [robotoMedium, robotoMediumExtended],
  'Roboto-Regular': [robotoRegular, robotoRegularExtended],
};

const faces = (name: string, [latin, extended]: [string, string], weight = 400) =>
  [[latin, 'U+0000-00FF,U+2000-206F,U+20AC'], [extended, 'U+0100-02BA,U+1E00-1E9F']].map(([file, characters]) =>
    `@font-face{font-family:${name};font-weight:${weight};font-display:swap;src:url(${file});unicode-range:${characters}}`);

/** The CSS of fonts that HTML posts may name. The browser loads only those that it needs. */
export const htmlFonts = [
  ...Object.entries(files).flatMap(([name, pair]) => faces(name, pair)),
  ...faces('Poppins-Regular', [poppinsBold, poppinsBoldExtended], 700),
].join('');

/** In Firefox, 'self' doesn't mean the page around the frame. */
export const fontSource = window.location.origin;
