/** The insights slide up over the screen before, and are left by their back button. */
export const UnifiedLPINavigationOptions = () =>
  ({
    headerShown: false,
    headerTransparent: true,
    gestureEnabled: false,
    animation: 'slide_from_bottom',
  }) as const;
