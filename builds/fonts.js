// The fonts that the phones' builds carry. The browser's come from src/platform/device/fonts.web.ts.
const fs = require('node:fs');
const path = require('node:path');

const files = {
  'Onest-Regular': ['400Regular/Onest_400Regular.ttf', 400],
  'Onest-Medium': ['500Medium/Onest_500Medium.ttf', 500],
  'Onest-Bold': ['700Bold/Onest_700Bold.ttf', 700],
};

/** What HTML posts may name. Their view finds the files by name, see src/platform/html/htmlFonts.ts. */
const forHtml = ['poppins/*/Poppins', 'roboto/*/Roboto'].flatMap((font) =>
  ['300Light', '400Regular', '500Medium', '700Bold'].map((style) => `@expo-google-fonts/${font.replace('*', style)}_${style}.ttf`));

function sumOf(font) {
  let sum = 0;
  for (let at = 0; at < font.length; at += 4) sum += font.readUInt32BE(at);
  return sum;
}

/**
 * Onest draws nothing for "* * *" and a currency's sign for "*EUR*", by the feature "calt". React Native can't switch that off on
 * iPhones. In this copy the feature has a name that nobody asks for. Returns the copy's path in the project.
 */
function withoutJoinedSigns(file) {
  const font = fs.readFileSync(require.resolve(`@expo-google-fonts/onest/${file}`));
  const before = sumOf(font);
  for (let at = font.indexOf('calt'); at >= 0; at = font.indexOf('calt', at)) font.write('calm', at);
  const change = sumOf(font) - before;
  // The sums by which a system may check the table, and the whole file.
  const add = (number, at) => font.writeUInt32BE((font.readUInt32BE(at) + number) >>> 0, at);
  add(change, font.indexOf('GSUB') + 4);
  add(-2 * change, font.readUInt32BE(font.indexOf('head') + 8) + 8);

  const copy = `.cache/fonts/${path.basename(file)}`;
  fs.mkdirSync(path.join(__dirname, '..', path.dirname(copy)), { recursive: true });
  fs.writeFileSync(path.join(__dirname, '..', copy), font);
  return copy;
}

/**
 * Options of the expo-font plugin for the fonts that the environment names. iOS finds a font by the name inside the file.
 * Android gets each as a family of its own with its weight, since it would drop the font for a text that asks for a weight too.
 */
function nativeFonts(environment) {
  const named = Object.entries(files)
    .filter(([name]) => Object.entries(environment).some(([key, value]) => key.startsWith('FONT_') && value === name))
    .map(([name, [file, weight]]) => ({ name, weight, path: withoutJoinedSigns(file) }));
  return {
    ios: { fonts: [...named.map(({ path }) => path), ...forHtml] },
    android: { fonts: [...named.map(({ name, path, weight }) => ({ fontFamily: name, fontDefinitions: [{ path, weight }] })), ...forHtml] },
  };
}

module.exports = { fontNames: Object.keys(files), nativeFonts };
