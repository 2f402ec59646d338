import { mayHaveArrived } from '@/texts/sentences/mayHaveArrived';
import { currentDictionary } from '@/texts/textCatalogue';
import { confirm } from './confirm';

/**
 * The `find` of `sendOnce` for what nobody can look up: the member decides whether it goes out again. Ends with `false` if he takes
 * it as sent.
 */
export async function leaveAsSent() {
  const { key, btn } = currentDictionary();
  return (await confirm({ title: mayHaveArrived[key], confirm: btn.sendBtn })) ? undefined : (false as const);
}
