/**
 * What was changed while it was asked for, such as by a like, is newer than the answer, which would take that back: it is asked for
 * once more. `read` gives what the answer will replace, and nothing once nobody waits for it.
 */
export async function newest<Answer>(read: () => object | undefined, ask: () => Promise<Answer>): Promise<Answer> {
  const before = read();
  const answer = await ask();
  const now = read();
  return now === undefined || now === before ? answer : newest(read, ask);
}
