import { Platform } from 'react-native';

export const device = { system: Platform.OS, version: String(Platform.Version) };
