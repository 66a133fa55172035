/** How a view is tagged for the tests that drive the app. */
export const testTag = (tag: string) => ({ testID: tag });

/** The same among the options of a tab navigator. */
export const tabBarTag = (tag: string) => ({ tabBarTestID: tag });
