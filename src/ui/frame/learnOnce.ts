import { useEffect, useSyncExternalStore } from 'react';
import { oncePainted } from '@/platform/device/painted';
import { newSignal } from '@/platform/newSignal';

/** How long no second try is made after a failure, in milliseconds. Rows come and go while somebody scrolls. */
const rest = 30_000;

/** Asks for a fact about an address, such as a file's size, only once. */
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

  const get = (address: string) => facts.get(address);

  /** Resolves when the fact is known, or can't be had for now. */
  const learn = (address: string) => {
    const learning = asked.get(address) ?? find(address);
    asked.set(address, learning);
    return learning;
  };

  const useFact = (address: string) => {
    const read = () => get(address);
    useEffect(() => oncePainted(() => void learn(address)), [address]);
    return useSyncExternalStore(subscribe, read, read);
  };

  return { get, learn, useFact };
}
