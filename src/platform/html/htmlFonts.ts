const styles = ['300Light', '400Regular', '500Medium', '700Bold'];
const face = (name: string, file: string, weight = 400) => `@font-face{font-family:${name};font-weight:${weight};src:url(${file}.ttf)}`;

/** The CSS of fonts that HTML posts may name, such as Roboto-Bold. Their files are part of the build, see builds/fonts.js. */
export const htmlFonts = [
  ...['Poppins', 'Roboto'].flatMap((family) => styles.map((style) => face(`${family}-${style.slice(3)}`, `${family}_${style}`))),
  face('Poppins-Regular', 'Poppins_700Bold', 700),
].join('');

export const fontSource = 'file:';
