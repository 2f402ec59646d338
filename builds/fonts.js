// The fonts that the phones' builds carry. The browser's come from src/platform/device/fonts.web.ts.
const files = {
  'Onest-Regular': ['400Regular/Onest_400Regular.ttf', 400],
  'Onest-Medium': ['500Medium/Onest_500Medium.ttf', 500],
  'Onest-Bold': ['700Bold/Onest_700Bold.ttf', 700],
};

/** What HTML posts may name. Their view finds the files by name, see src/platform/html/htmlFonts.ts. */
const forHtml = ['poppins/*/Poppins', 'roboto/*/Roboto'].flatMap((font) =>
  ['300Light', '400Regular', '500Medium', '700Bold'].map((style) => `@expo-google-fonts/${font.replace('*', style)}_${style}.ttf`));

/**
 * Options of the expo-font plugin for the fonts that the environment names. iOS finds a font by the name inside the file.
 * Android gets each as a family of its own with its weight, since it would drop the font for a text that asks for a weight too.
 */
function nativeFonts(environment) {
  const named = Object.entries(files)
    .filter(([name]) => Object.entries(environment).some(([key, value]) => key.startsWith('FONT_') && value === name))
    .map(([name, [file, weight]]) => ({ name, weight, path: `@expo-google-fonts/onest/${file}` }));
  return {
    ios: { fonts: [...named.map(({ path }) => path), ...forHtml] },
    android: { fonts: [...named.map(({ name, path, weight }) => ({ fontFamily: name, fontDefinitions: [{ path, weight }] })), ...forHtml] },
  };
}

module.exports = { fontNames: Object.keys(files), nativeFonts };
