// A lint rule: the bundler drops a class name that nobody knows without a word.
const fs = require('node:fs');
const path = require('node:path');
const resolveConfig = require('tailwindcss/resolveConfig');
const { createContext } = require('tailwindcss/lib/lib/setupContextUtils');

const root = path.join(__dirname, '..');

/** Browser and phones know different names: `web:invisible` and `elevation-card`. */
function readStyles(system) {
  const settings = path.join(root, 'tailwind.config.js');
  const before = process.env.NATIVEWIND_OS;
  process.env.NATIVEWIND_OS = system;
  delete require.cache[settings];
  const styles = createContext(resolveConfig(require(settings)));
  if (before === undefined) delete process.env.NATIVEWIND_OS;
  else process.env.NATIVEWIND_OS = before;
  return styles;
}

const known = new Map();
let styles;

function isKnown(name) {
  if (!styles) {
    styles = ['web', 'ios'].map(readStyles);
    const css = fs.readFileSync(path.join(root, 'src/global.css'), 'utf8');
    for (const [, own] of css.matchAll(/\.([a-z][\w-]*)/g)) known.set(own, true);
  }
  if (!known.has(name)) known.set(name, styles.some((each) => each.getClassOrder([name])[0][1] !== null));
  return known.get(name);
}

const passedOn = new Set(['JSXExpressionContainer', 'LogicalExpression', 'ConditionalExpression', 'TemplateLiteral', 'ArrayExpression']);

/** Whether the text itself ends up in a `className`, not only in the condition for one. */
function isClassName(node) {
  const { parent } = node;
  if (parent.type === 'JSXAttribute') return /className$/i.test(parent.name.name);
  if (parent.type === 'CallExpression') return parent.callee.name === 'cn';
  return passedOn.has(parent.type) && parent.test !== node && isClassName(parent);
}

/** Lists of class names also stand in constants and tables. Texts and CSS values have words of other shapes. */
const looksLikeClassNames = (words) =>
  words.length > 1 && words.every((word) => /^-?[a-z]/.test(word)) && words.some((word) => /[-:[]/.test(word) && isKnown(word));

module.exports = {
  create(context) {
    const check = (node, text) => {
      const words = text.split(/\s+/).filter(Boolean);
      if (!isClassName(node) && !looksLikeClassNames(words)) return;
      const unknown = words.filter((word) => !isKnown(word));
      if (unknown.length) context.report({ node, message: `No style is called ${unknown.join(', ')}.` });
    };
    return {
      Literal: (node) => typeof node.value === 'string' && check(node, node.value),
      TemplateElement: (node) => check(node, node.value.cooked),
    };
  },
};
