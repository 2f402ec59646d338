import { useAppSelector } from '@/state/store';
import { selectMediaState } from './media';

export const useMedia = (owner: string) => useAppSelector((state) => selectMediaState(state, owner));
