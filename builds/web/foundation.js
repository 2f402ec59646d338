// What the browser's page stands on, whatever the app becomes: React and the styling. They get a script of their own, which
// runs while the rest arrives, and which stays in the browser's cache over releases.
const roots = ['react-dom/client', 'react-native-web/dist/exports/AppRegistry', './styling.js'].map((name) => require.resolve(name));

/** The numbers of its modules, for splitScripts.js. They are the first to get any, so that no change of the app changes them. */
function numberFoundation({ dependencies }, numberOf) {
  const found = new Set();
  const follow = (file) => {
    if (found.has(file) || !dependencies.has(file)) return;
    found.add(file);
    for (const { absolutePath, data } of dependencies.get(file).dependencies.values()) if (!data.data.asyncType) follow(absolutePath);
  };
  roots.forEach(follow);
  return { modules: new Set([...found].map(numberOf)), roots: roots.filter((file) => found.has(file)).map(numberOf) };
}

module.exports = { numberFoundation };
