import { AccessibilityInfo, type ViewProps } from 'react-native';

let end = 0;

/**
 * For a moment no finger presses anything, as what lies beneath it has just changed. Keyboards and screen
 * readers are not held up, though the presses of VoiceOver are touches to the phone. A shorter pause does
 * not end a longer one.
 */
export async function pausePresses(duration: number) {
  end = Math.max(end, performance.now() + duration);
  if (await AccessibilityInfo.isScreenReaderEnabled()) end = 0;
}

/** For the view around the whole app, to which the windows above it belong as well. */
export const pausing: ViewProps = {
  onStartShouldSetResponderCapture: () => performance.now() < end,
};
