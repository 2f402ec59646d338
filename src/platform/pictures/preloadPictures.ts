import { Image } from 'expo-image';
import { secured } from './secured';

export const preloadPictures = (addresses: string[]) => void Image.prefetch(addresses.map(secured));
