/*
 * Draws one step of the track: a dot, and below it a text that is either the step's name or its
 * value. The place comes from the index and the even distance between steps, and the text is then
 * shifted left by a share of the track's length. Touches go through it to what lies beneath.
 */
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { sliderStyles } from './sliderStyles';

export interface SliderStep {
  stepLabel?: string;
}

export interface StepMarkerProps {
  id?: string;
  step?: SliderStep;
  /**
   * Px between two neighbouring steps.
   */
  stepLength: number;
  stepIndex: number;
  sliderLength: number;
  value: number;
  optionsArrayLength: number;
  showStepMarkers?: boolean;
  showStepLabels?: boolean;
  /** Labels the step with its value in place of its text. */
  displayStartEndLabel?: boolean;
  adCreditsEnabled?: boolean;
  stepStyle?: StyleProp<ViewStyle>;
  markerStyles?: StyleProp<ViewStyle>;
  textStyles?: StyleProp<TextStyle>;
}

/** A place on the track at which the marker can rest. */
export function StepMarker({
  id,
  step,
  stepLength,
  stepIndex,
  sliderLength,
  value,
  optionsArrayLength,
  showStepMarkers,
  showStepLabels,
  displayStartEndLabel,
  adCreditsEnabled,
  stepStyle,
  markerStyles,
  textStyles,
}: StepMarkerProps) {
  const left = stepLength * stepIndex;
  // An end of the track shows its amount, as "5.00", or "5" with ad credits. A step without a name
  // has no text.
  const text = displayStartEndLabel ? value.toFixed(adCreditsEnabled ? 0 : 2) : step?.stepLabel;

  // Shifts the text from its dot. With four steps on 300 px the first stays at 0, the middle ones
  // move 15 px to the left and the last 37.5 px, which keeps more of it within the track.
  const place = () => {
    if (stepIndex === 0) return 0;
    if (displayStartEndLabel) return -30;
    return -sliderLength / (optionsArrayLength * (left === sliderLength ? 2 : 5));
  };

  // Dot and text are switched apart, so a range of amounts can label its ends without dots.
  return (
    <View {...injectViewId(id)} style={[styles.step, { left }, stepStyle]}>
      {showStepMarkers && (
        <View {...injectViewId('step-marker')} style={[sliderStyles.stepMarker, markerStyles]} />
      )}
      {showStepLabels && !!text && (
        <Text
          id={`step-marker-${text}`}
          numberOfLines={1}
          style={[
            styles.label,
            { top: displayStartEndLabel ? 20 : 15, left: place() },
            !displayStartEndLabel && textStyles,
          ]}
        >
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  // As wide as its text may become.
  step: { position: 'absolute', top: '50%', width: 100, pointerEvents: 'none' },
  label: {
    position: 'absolute',
    fontSize: 14,
    fontWeight: '400',
    lineHeight: 22,
    color: '#505050',
  },
});
