/*
 * Holds the looks that the slider's parts share. Sizes here work with the code: the selected bar
 * is scaled from its left end, and the dot's margin of -3 centres its 6 px on the step.
 */
import { StyleSheet } from 'react-native';

/**
 * Exported on its own for use outside these styles.
 */
export const markerColor = '#0D8675';

/** The box, the track and what lies on it. */
export const sliderStyles = StyleSheet.create({
  vertical: { transform: [{ rotate: '-90deg' }] },
  container: { height: 50, justifyContent: 'center', backgroundColor: '#FFFFFF' },
  track: { height: 2, backgroundColor: '#CECECE' },
  selectedTrack: { height: 2, backgroundColor: markerColor, transformOrigin: 'left' },
  touchArea: { position: 'absolute', left: 0, alignItems: 'center', justifyContent: 'center' },
  markerContainer: {
    width: 48,
    height: 48,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'transparent',
  },
  stepMarker: {
    margin: -3,
    width: 6,
    height: 6,
    borderRadius: 3,
    backgroundColor: 'rgba(0, 0, 0, 0.25)',
  },
});
