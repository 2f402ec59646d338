import { AccessibilityInfo } from 'react-native';

/** React Native has no live regions for VoiceOver. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
