import { isUnanswered } from './noAnswer';

/** As it went out, and no answer came: it may have arrived. */
const unanswered = new Set<string>();

/**
 * For what others see or get: whoever sends the same again because no answer came would make it twice. So `find` looks first
 * whether it has arrived, and gives what was made of it.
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
