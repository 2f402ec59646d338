/** For an editor that begins with the newest record. On a bad line, nobody waits for that for long. */
export const ifSoon = <Answer>(answer: Promise<Answer>, otherwise: Answer) =>
  Promise.race([answer.catch(() => otherwise), new Promise<Answer>((resolve) => setTimeout(resolve, 3000, otherwise))]);

/**
 * Asks again for an answer that a change has overtaken, such as a like or a save: it would undo the change. `read` returns something that
 * differs after a change, such as the part of the state that the answer will replace, or a counter. It returns undefined once nobody
 * waits for the answer.
 */
export async function newest<Answer>(read: () => unknown, ask: () => Promise<Answer>): Promise<Answer> {
  const before = read();
  const answer = await ask();
  const now = read();
  return now === undefined || now === before ? answer : newest(read, ask);
}
