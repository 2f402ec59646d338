// Writes the names of all countries in the app's languages: node scripts/name-countries.mjs
// They come from Node, since phones may lack them. The codes are those of the German file.
import fs from 'node:fs';

const file = (code) => new URL(`../src/texts/countries/${code}.ts`, import.meta.url);
const read = (url) => fs.readFileSync(url, 'utf8');

const languages = [...read(new URL('../src/texts/LanguageCode.ts', import.meta.url)).matchAll(/^ {2}(\w+): '(\w+)'/gm)];
const countries = read(file('GER')).match(/^ {2}[A-Z]{2}(?=:)/gm).map((line) => line.trim());
/** Their full names are titles: "Hong Kong SAR China". */
const brief = new Set(['HK', 'MO', 'PS']);

for (const [, code, language] of languages) {
  const [long, short] = ['long', 'short'].map((style) => new Intl.DisplayNames(language, { type: 'region', style }));
  const names = countries.map((country) => [country, (brief.has(country) ? short : long).of(country)]);
  const { compare } = new Intl.Collator(language);
  const lines = names.sort(([, a], [, b]) => compare(a, b)).map(([country, name]) => `  ${country}: ${name.includes("'") ? `"${name}"` : `'${name}'`},`);
  fs.writeFileSync(file(code), `/** Written by scripts/name-countries.mjs, in the order of the alphabet. */
export const countriesMap: Record<string, string> = {
${lines.join('\n')}
};
`);
}
