import { AccessibilityInfo } from 'react-native';

let isWanted = false;
const keep = (isReduced: boolean) => {
  isWanted = isReduced;
};
void AccessibilityInfo.isReduceMotionEnabled().then(keep);
AccessibilityInfo.addEventListener('reduceMotionChanged', keep);

/** What would slide or grow is there at once then. */
export const wantsLessMotion = () => isWanted;
