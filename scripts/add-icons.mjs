// Adds icons to the app: node scripts/add-icons.mjs chevron-left calendar-month-outline …
// Names are those of the Material Design icon set; only what stands in the file reaches the bundles.
import fs from 'node:fs';

const icons = await import('@mdi/js');
const file = new URL('../src/ui/icons/iconOutlines.ts', import.meta.url);
const listed = fs.existsSync(file) ? [...fs.readFileSync(file, 'utf8').matchAll(/^ {2}'?([\w-]+)'?:/gm)].map(([, name]) => name) : [];

const outline = (name) => {
  const found = icons[`mdi${name.replace(/(^|-)(\w)/g, (_all, _dash, letter) => letter.toUpperCase())}`];
  if (!found) throw new Error(`There is no icon "${name}".`);
  return found;
};

const names = [...new Set([...listed, ...process.argv.slice(2)])].sort();
const lines = names.map((name) => `  ${/-/.test(name) ? `'${name}'` : name}: '${outline(name)}',`);
fs.writeFileSync(file, `/** Written by scripts/add-icons.mjs. */\nexport const iconOutlines = {\n${lines.join('\n')}\n} as const;\n`);
