import { AccessibilityInfo } from 'react-native';

/** Whether the phone reads its screen out. */
export const isScreenReaderOn = () => AccessibilityInfo.isScreenReaderEnabled();
