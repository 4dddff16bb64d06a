import { useEffect } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';

/**
 * Makes a phone's screen reader read out a text, after the character that was just typed. In browsers, the element that
 * shows the text must have the role "status" instead.
 */
export function useAnnounceForAccessibility(text?: string) {
  useEffect(() => {
    if (text && Platform.OS !== 'web')
      AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true });
  }, [text]);
}
