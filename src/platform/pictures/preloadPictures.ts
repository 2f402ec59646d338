import { Image } from 'expo-image';

export const preloadPictures = (addresses: string[]) => void Image.prefetch(addresses);
