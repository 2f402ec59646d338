import { useEffect, useSyncExternalStore } from 'react';
import { oncePainted } from '@/platform/device/painted';
import { newSignal } from '@/platform/newSignal';

/** For how long a failure counts, in milliseconds: rows come and go while somebody scrolls. */
const rest = 30_000;

/** What records don't tell about an address: asked for once, known from then on. */
export function learnOnce<Fact>(ask: (address: string) => Promise<Fact>) {
  const facts = new Map<string, Fact>();
  const asked = new Map<string, Promise<void>>();
  const { tell, subscribe } = newSignal();

  const find = async (address: string) => {
    try {
      facts.set(address, await ask(address));
      tell();
    } catch {
      setTimeout(() => asked.delete(address), rest);
    }
  };

  const get = (address: string | undefined) => (address === undefined ? undefined : facts.get(address));

  /** Ends when the answer is there, or can't be had for now. */
  const learn = (address: string) => {
    const learning = asked.get(address) ?? find(address);
    asked.set(address, learning);
    return learning;
  };

  /** Undefined until it is known. */
  const useFact = (address: string | undefined) => {
    const read = () => get(address);
    useEffect(() => (address === undefined ? undefined : oncePainted(() => void learn(address))), [address]);
    return useSyncExternalStore(subscribe, read, read);
  };

  return { get, learn, useFact };
}
