import { isUnanswered } from './noAnswer';

/** What went out and got no answer. It may have arrived. */
const unanswered = new Set<string>();

/**
 * For what must not be made twice. If the last try got no answer, `find` first looks whether it has arrived all the same, and
 * gives what was made of it.
 */
export async function sendOnce<Made>(sent: unknown, send: () => Promise<Made>, find: () => Promise<Made | undefined>) {
  const key = JSON.stringify(sent);
  try {
    const made = (unanswered.has(key) ? await find() : undefined) ?? (await send());
    unanswered.delete(key);
    return made;
  } catch (failure) {
    if (isUnanswered(failure)) unanswered.add(key);
    throw failure;
  }
}
