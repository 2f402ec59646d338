import { AccessibilityInfo } from 'react-native';

let isWanted = false;
const keep = (isReduced: boolean) => {
  isWanted = isReduced;
};
void AccessibilityInfo.isReduceMotionEnabled().then(keep);
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

/** The member has asked the device for less motion. */
export const wantsLessMotion = () => isWanted;
