import { AccessibilityInfo } from 'react-native';

let isWanted = false;
const note = (now: boolean) => {
  isWanted = now;
};
AccessibilityInfo.isReduceMotionEnabled().then(note, () => {});
AccessibilityInfo.addEventListener('reduceMotionChanged', note);

/** Whether the customer has asked the phone to keep things still. */
export const wantsLessMotion = (): boolean => isWanted;
