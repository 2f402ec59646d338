const turns = new Map<string, Promise<void>>();

/** Work of the same name runs one after the other, even if the work before has failed. */
export function* inTurn<Result>(name: string, work: Generator<unknown, Result>) {
  const before = turns.get(name);
  let end = () => {};
  const turn = new Promise<void>((resolve) => (end = resolve));
  turns.set(name, turn);
  try {
    yield before;
    return yield* work;
  } finally {
    end();
    if (turns.get(name) === turn) turns.delete(name);
  }
}
