/**
 * Keeps a busy button from being pressed. Keyboards and screen readers reach past a barrier to
 * touches, so it has nothing to press either.
 */
export const busyProps = (isBusy: boolean) =>
  isBusy
    ? ({
        'aria-busy': true,
        pointerEvents: 'none',
        onPress: undefined,
        onLongPress: undefined,
      } as const)
    : undefined;
