// A lint rule: the React compiler keeps what was drawn until something changes that the drawing was told of. What is looked up in
// passing, it knows nothing of: the present moment would stand still, and a text would stay in the language before.
const passing = /^(Date\.now|performance\.now|Math\.random)$/;
const stored = /^(storage\.get\w+|currentDictionary|getStoredLanguage)$/;
/** The present moment, when they are given nothing. */
const present = /^(Date|dayjs)$/;
/** Screens last no longer than a session: whose it is never changes. */
const isOwner = ([key]) => key?.value === 'userID';

const runsItsFunction = /\.(map|flatMap|filter|find|findLast|findIndex|some|every|reduce|sort|toSorted|forEach)$/;
const drawsWithIt = /^(render|draw|nameOf|keyOf)/;

const nameOf = ({ type, name, object, property }) => (type === 'MemberExpression' ? `${nameOf(object)}.${property.name}` : name);
const functionAround = ({ parent }) => (!parent || /Function/.test(parent.type) ? parent : functionAround(parent));

/** Whether a function runs where it stands: called, or handed to a list or to what draws with it. Event handlers and effects run later. */
function runsHere(node) {
  const { parent } = node;
  if (parent.type === 'CallExpression') return parent.callee === node || runsItsFunction.test(nameOf(parent.callee));
  if (parent.type !== 'JSXExpressionContainer') return false;
  return parent.parent.type !== 'JSXAttribute' || drawsWithIt.test(parent.parent.name.name);
}

module.exports = {
  create(context) {
    /** Whether a function runs while a screen is drawn. Who calls an exported one can't be seen: `guess`. */
    function isDrawing(node, guess, seen = new Set()) {
      if (!node || node.async || node.generator || seen.has(node)) return false;
      const next = new Set(seen).add(node);
      const definition = node.type === 'FunctionDeclaration' ? node : node.parent;
      if (!/^(FunctionDeclaration|VariableDeclarator)$/.test(definition.type)) return runsHere(node) && isDrawing(functionAround(node), guess, next);
      if (/^([A-Z]|use[A-Z])/.test(definition.id?.name)) return true;
      const isExported = [definition.parent, definition.parent.parent].some((each) => each?.type === 'ExportNamedDeclaration');
      const uses = context.sourceCode.getDeclaredVariables(definition)[0]?.references ?? [];
      return (isExported && guess) || uses.some(({ identifier }) => runsHere(identifier) && isDrawing(functionAround(identifier), guess, next));
    }

    const check = (node) => {
      const name = nameOf(node.callee) ?? '';
      const isPassing = present.test(name) ? node.arguments.length === 0 : passing.test(name);
      if (!isPassing && (!stored.test(name) || isOwner(node.arguments))) return;
      if (!isDrawing(functionAround(node), isPassing)) return;
      context.report({ node, message: `Once drawn, what ${name} says stays as it is. Read it with useNow or useSyncExternalStore, and hand it on.` });
    };
    return { CallExpression: check, NewExpression: check };
  },
};
