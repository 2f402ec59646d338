const styles = ['300Light', '400Regular', '500Medium', '700Bold'];

/** The fonts that HTML posts may name, as CSS: Roboto-Bold, say. Their files are part of the build, see builds/fonts.js. */
export const htmlFonts = ['Poppins', 'Roboto']
  .flatMap((family) => styles.map((style) => `@font-face{font-family:${family}-${style.slice(3)};src:url(${family}_${style}.ttf)}`))
  .join('');
