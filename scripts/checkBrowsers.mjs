// Finds what the oldest browsers of the README lack. Each property and function that a source file takes from the browser is
// looked up in the record that the browsers' makers keep together.
import fs from 'node:fs';
import path from 'node:path';
import records from '@mdn/browser-compat-data/forLegacyNode';
import ts from 'typescript';

const oldest = { safari_ios: 16, chrome: 109, firefox: 115 };

/** Looked for before it is used, or missing without a loss. */
const spared = new Set([
  'CanvasRenderingContext2D.imageSmoothingQuality',
  'Document.fullscreenElement',
  'Element.requestFullscreen',
  'HTMLImageElement.fetchPriority',
]);

const version = (text) => Number.parseFloat(String(text).replace('≤', ''));

const knows = (browser, support) => [support].flat().some(({ version_added: from, version_removed: until, flags, prefix, alternative_name: otherName }) =>
  !flags && !prefix && !otherName && version(from) <= oldest[browser] && !(version(until) <= oldest[browser]));

const whoLacks = ({ support }) => Object.keys(oldest).filter((browser) => !knows(browser, support[browser]));

const { api, javascript: { builtins } } = records;
const recordOf = (owner, name) => {
  const members = api[owner] ?? builtins[owner];
  return (members?.[name] ?? members?.[`${name}_static`])?.__compat;
};
const globalRecordOf = (name) => (api[name] ?? builtins[name] ?? api.Window[name])?.__compat;

/** Phones have files of their own. */
const isForBrowsers = (file) =>
  /\/src\/.*\.tsx?$/.test(file) && !/\.(test|android|ios)\.tsx?$/.test(file) && ['.web.ts', '.web.tsx'].every((end) => !fs.existsSync(file.replace(/\.tsx?$/, end)));

const { config } = ts.readConfigFile('tsconfig.json', ts.sys.readFile);
const { fileNames, options } = ts.parseJsonConfigFileContent(config, ts.sys, process.cwd());
const program = ts.createProgram(fileNames.filter((file) => isForBrowsers(file) || file.endsWith('.d.ts')), options);
const checker = program.getTypeChecker();

const isOfBrowser = (symbol) => symbol?.declarations?.some((declaration) => program.isSourceFileDefaultLibrary(declaration.getSourceFile()));

/** `HTMLDivElement`, and all that it is besides. */
const ownersOf = (type) =>
  (type.types ?? [type]).flatMap((each) => [each.symbol?.name ?? '', ...(each.getBaseTypes?.() ?? []).flatMap(ownersOf)]);

function find(name, object, type) {
  const known = checker.getApparentType(checker.getNonNullableType(type));
  if (!isOfBrowser(checker.getPropertyOfType(known, name))) return undefined;
  return [object, ...ownersOf(known)].map((owner) => [`${owner}.${name}`, recordOf(owner, name)]).find(([, record]) => record);
}

/** What a piece of code takes from the browser, by its name and its record. */
function taken(node) {
  const { parent } = node;
  if (ts.isPropertyAccessExpression(node)) {
    const isAskedFor = ts.isCallExpression(parent) && parent.questionDotToken;
    return isAskedFor ? undefined : find(node.name.text, node.expression.getText(), checker.getTypeAtLocation(node.expression));
  }
  if (ts.isBindingElement(node) && ts.isObjectBindingPattern(parent)) {
    const object = ts.isVariableDeclaration(parent.parent) ? parent.parent.initializer?.getText() : undefined;
    return find((node.propertyName ?? node.name).getText(), object, checker.getTypeAtLocation(parent));
  }
  const isGlobal = ts.isIdentifier(node) && parent.name !== node && !ts.isPartOfTypeNode(node) && isOfBrowser(checker.getSymbolAtLocation(node));
  return isGlobal ? [node.text, globalRecordOf(node.text)] : undefined;
}

const faults = [];
function read(node, source) {
  const [name, record] = taken(node) ?? [];
  const lacking = record && !spared.has(name) ? whoLacks(record) : [];
  if (lacking.length) {
    const { line } = source.getLineAndCharacterOfPosition(node.getEnd());
    faults.push(`${path.relative('.', source.fileName)}:${line + 1} ${name} is missing in ${lacking.map((browser) => `${browser} ${oldest[browser]}`).join(', ')}`);
  }
  node.forEachChild((child) => read(child, source));
}
for (const source of program.getSourceFiles()) if (isForBrowsers(source.fileName)) read(source, source);

console.log(faults.join('\n'));
process.exitCode = faults.length ? 1 : 0;
