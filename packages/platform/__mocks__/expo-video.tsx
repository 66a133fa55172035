import { useState } from 'react';

export { View as VideoView } from 'react-native';

/** Ready at once, and silent. */
export const useVideoPlayer = () =>
  useState(() => ({
    status: 'readyToPlay',
    play: jest.fn(),
    pause: jest.fn(),
    addListener: () => ({ remove: jest.fn() }),
  }))[0];
