import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Makes a phone's screen reader read out these words, after the character that was just typed. In browsers, the element
 * that shows the words must have the role "status" instead.
 */
export function useAnnounceForAccessibility(words?: string) {
  useEffect(() => {
    if (words && Platform.OS !== 'web')
      AccessibilityInfo.announceForAccessibilityWithOptions(words, { queue: true });
  }, [words]);
}
