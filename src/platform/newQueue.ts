/** Runs one piece of work after the other, also after a failure: `const queue = newQueue(); await queue(() => save());` */
export function newQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(work: () => Result | Promise<Result>) => {
    const result = last.then(work);
    last = result.catch(() => {});
    return result;
  };
}
