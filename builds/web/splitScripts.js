// The bundler puts whatever two late-loaded parts of the app share into the first script of the page, so that each new
// screen would make the start slower. Here it goes into the scripts of the parts that need it instead. A module that
// arrives twice is taken once.
const { createHash } = require('node:crypto');

/** What each module asks for by `import()` alone, in numbers. */
function lateImports({ dependencies }, numberOf) {
  const late = new Map();
  for (const [file, module] of dependencies) {
    const imports = [...module.dependencies.values()].filter(({ absolutePath }) => absolutePath);
    const [later, atOnce] = [true, false].map((isLate) =>
      imports.filter(({ data }) => Boolean(data.data.asyncType) === isLate).map(({ absolutePath }) => numberOf(absolutePath)));
    late.set(numberOf(file), later.filter((id) => !atOnce.includes(id)));
  }
  return late;
}

/** Each module begins on a line of its own and ends with its number and the numbers of what it imports. */
function readModules(source) {
  const modules = new Map();
  for (const text of source.split(/^(?=__d\()/m)) {
    const [code, id, imports] = /^__d\([^]*,(\d+),(\[[\d,]*\]|\{.*\})\);$/m.exec(text) ?? [];
    if (!code) continue;
    const { paths: late = {}, ...numbers } = JSON.parse(imports);
    modules.set(Number(id), { code, imports: Object.values(numbers).filter((number) => !(number in late)) });
  }
  return modules;
}

/** Those of the shared modules that a script needs, directly or by way of others. */
function neededBy({ source }, shared) {
  const needed = new Set();
  const own = readModules(source);
  const follow = ({ imports }) => {
    for (const id of imports) {
      if (!shared.has(id) || own.has(id) || needed.has(id)) continue;
      needed.add(id);
      follow(shared.get(id));
    }
  };
  own.forEach(follow);
  return needed;
}

/** Gives a script the name that goes with its new content. */
function rewrite(script, source) {
  const digest = createHash('md5').update(source).digest('hex');
  Object.assign(script, { source, filename: script.filename.replace(/[0-9a-f]{32}/, digest) });
}

/** Where one part loads late what another imports, the bundler takes its script away. Here it has one again. */
function restoreScripts(scripts, common, late) {
  const shared = readModules(common.source);
  const lost = [...new Set([...late.values()].flat())].filter((id) => shared.has(id));
  const restored = new Map(lost.map((id) => {
    const filename = common.filename.replace('__common', `part${id}`);
    return [id, { ...common, filename, source: `${shared.get(id).code}\n`, metadata: { ...common.metadata, isAsync: true } }];
  }));
  for (const script of [...scripts, ...restored.values()]) {
    script.source = script.source.replace(/,(\d+),(\[[\d,]*\]|\{.*\})\);$/gm, (end, id, imports) => {
      const wanted = late.get(Number(id))?.filter((each) => restored.has(each)) ?? [];
      if (wanted.length === 0) return end;
      const { paths, ...numbers } = JSON.parse(imports);
      const added = Object.fromEntries(wanted.map((each) => [each, `/${restored.get(each).filename}`]));
      return `,${id},${JSON.stringify({ ...numbers, paths: { ...paths, ...added } })});`;
    });
  }
  return [...restored.values()];
}

/** Scripts name each other by the names that they had before. */
const findRenamed = (names) => `
(function(names, load) {
  Object.defineProperty(globalThis, '__loadBundleAsync', {
    get: function() { return load; },
    set: function(original) { load = function(path) { return original('/' + (names[path.slice(1)] || path.slice(1))); }; }
  });
})(${JSON.stringify(Object.fromEntries(names))});`;

/** Takes the foundation's modules out of a script and gives what defines and runs them. */
function takeFoundation(script, { modules, roots }) {
  const taken = [...readModules(script.source)].filter(([id]) => modules.has(id)).map(([, { code }]) => code);
  rewrite(script, taken.reduce((source, code) => source.replace(`${code}\n`, ''), script.source));
  return [...taken, ...roots.map((id) => `__r(${id});`)].join('\n');
}

/** The browser then compiles a script in the background while it arrives, not function by function as a tap first needs them. */
const compiledAtOnce = '//# allFunctionsCalledOnLoad\n';

function splitScripts(result, foundation, lateOnes) {
  const scripts = result?.artifacts?.filter(({ type }) => type === 'js') ?? [];
  const [common, runtime] = ['/__common-', '/__expo-metro-runtime-'].map((name) => scripts.find(({ filename }) => filename.includes(name)));
  if (!common || !runtime) return result;
  const restored = restoreScripts(scripts, common, lateOnes);
  scripts.push(...restored);
  result.artifacts.push(...restored);

  const formerNames = new Map(scripts.map((script) => [script, script.filename]));
  const newNames = () => new Map([...formerNames].map(([script, name]) => [name, script.filename]).filter(([name, now]) => name !== now));

  const shared = readModules(common.source);
  const codeOf = (ids) => ids.map((id) => shared.get(id).code).join('\n');
  const late = scripts.filter(({ metadata }) => metadata.isAsync)
    .map((script) => ({ script, needed: neededBy(script, shared) }))
    .filter(({ needed }) => needed.size > 0);
  const first = scripts.find((script) => !script.metadata.isAsync && script !== common && script !== runtime);
  const staying = neededBy(first, shared);

  for (const { script, needed } of late) {
    const added = codeOf([...needed].filter((id) => !staying.has(id)));
    rewrite(script, script.source.replace(/(\n\/\/# .*)*\s*$/, (end) => `\n${added}${end}`));
  }
  rewrite(runtime, `${runtime.source}\n${takeFoundation(first, foundation)}`);
  rewrite(common, codeOf([...staying]) + findRenamed(newNames()));
  const names = newNames();
  for (const { metadata } of scripts) metadata.requires = metadata.requires.map((name) => names.get(name) ?? name);
  for (const script of scripts) script.source = compiledAtOnce + script.source;
  return result;
}

module.exports = { lateImports, splitScripts };
