import { AccessibilityInfo } from 'react-native';

/** Lets the screen reader say a message. An iPhone knows no live regions. */
export function announce(...texts: (string | undefined)[]) {
  const message = texts.filter(Boolean).join('. ');
  if (message) AccessibilityInfo.announceForAccessibility(message);
}
