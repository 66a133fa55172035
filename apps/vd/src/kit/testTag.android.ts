// The drivers of Android find a view by its label.

export const testTag = (tag: string) => ({
  testID: tag,
  accessible: true,
  accessibilityLabel: tag,
});

export const tabBarTag = (tag: string) => ({ tabBarAccessibilityLabel: tag });
