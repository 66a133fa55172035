/** The screen of a sheet in `SlideFromBottom`. It appears by fading, so that the dimming does. */
export const SlideFromBottomOptions = () =>
  ({
    presentation: 'transparentModal',
    animation: 'fade',
    headerShown: false,
    gestureEnabled: false,
    contentStyle: { backgroundColor: 'transparent' },
  }) as const;
