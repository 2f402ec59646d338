/**
 * An answer that was on its way while something was changed, such as by a like or a save, knows nothing of that and would undo it:
 * it is asked for again. `read` gives what tells of a change (the part of the state that the answer will replace, or a counter),
 * and nothing once nobody waits for the answer.
 */
export async function newest<Answer>(read: () => unknown, ask: () => Promise<Answer>): Promise<Answer> {
  const before = read();
  const answer = await ask();
  const now = read();
  return now === undefined || now === before ? answer : newest(read, ask);
}
