import { AccessibilityInfo } from 'react-native';

/** VoiceOver knows no live regions in this toolkit. */
export const announce = (text: string) => AccessibilityInfo.announceForAccessibility(text);
