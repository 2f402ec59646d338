import { mayHaveArrived } from '@/texts/sentences/mayHaveArrived';
import { currentDictionary } from '@/texts/textCatalogue';
import { confirm } from './confirm';

/** The `find` of `sendOnce` for what can't be looked up: asks the member whether to send it again. Resolves to `false` if not. */
export async function leaveAsSent() {
  const { key, btn } = currentDictionary();
  return (await confirm({ title: mayHaveArrived[key], confirm: btn.sendBtn })) ? undefined : (false as const);
}
