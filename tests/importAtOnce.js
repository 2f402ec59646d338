// Jest knows no import(): a test gets the promise of a require() instead.
module.exports = ({ template }) => {
  const promise = template.expression('Promise.resolve().then(() => INTEROP(require(SOURCE)))');
  return {
    visitor: {
      Import({ parentPath: call }, { file }) {
        call.replaceWith(promise({ INTEROP: file.addHelper('interopRequireWildcard'), SOURCE: call.node.arguments[0] }));
      },
    },
  };
};
