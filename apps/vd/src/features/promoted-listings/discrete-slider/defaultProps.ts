/*
 * Defines what a slider can be given and what holds when a prop is left out. Slider lays the given
 * props over DEFAULT_PROPS and passes the full set on to its markers, so code below it needs no
 * fallbacks of its own.
 */
import { NOOP } from '@vd/base/constants/defaults';
import type { ComponentType } from 'react';
import { DefaultLabel, type SliderLabelProps } from './DefaultLabel';
import { DefaultMarker, type MarkerProps } from './DefaultMarker';
import type { SliderStep } from './StepMarker';

/**
 * These names are also keys of SliderProps, by which Slider picks the handler to call; they have
 * to change together.
 */
export type SliderEvent = 'onValuesChangeStart' | 'onValuesChange' | 'onValuesChangeFinish';
type OnValues = (values: number[]) => void;

export interface SliderProps {
  /** One marker for each, up to two. */
  values: readonly number[];
  onValuesChangeStart: OnValues;
  /** Told whenever a marker reaches another value. */
  onValuesChange: OnValues;
  /**
   * Told after a drag, a tap or a step by a screen reader, even if the value is the same.
   */
  onValuesChangeFinish: OnValues;
  /**
   * Gets px along the track, right after each of the events that a gesture sends.
   */
  onMarkersPosition: OnValues;
  /**
   * Must not be 0, since positions are divided by it.
   */
  step: number;
  min: number;
  max: number;
  enableLabel: boolean;
  touchDimensions: typeof TOUCH_DIMENSIONS;
  customMarker: ComponentType<MarkerProps>;
  customMarkerLeft: ComponentType<MarkerProps>;
  customMarkerRight: ComponentType<MarkerProps>;
  customLabel: ComponentType<SliderLabelProps>;
  markerOffsetX: number;
  markerOffsetY: number;
  /**
   * At 0 the marker keeps the 48 px box of the shared styles.
   */
  markerSize: number;
  sliderLength: number;
  /** Told when a marker is taken and when it is let go. */
  onToggleOne?: () => void;
  onToggleTwo?: () => void;
  /**
   * Matched to the steps by index, counted from `min`.
   */
  stepsAs: readonly SliderStep[];
  showSteps: boolean;
  showStepMarkers: boolean;
  showStepLabels: boolean;
  enabledOne: boolean;
  enabledTwo: boolean;
  allowOverlap: boolean;
  snapped: boolean;
  smoothSnapped: boolean;
  vertical: boolean;
  /**
   * In px, while the next one counts steps; the larger applies, and neither does with
   * `allowOverlap`.
   */
  minMarkerOverlapDistance: number;
  minMarkerOverlapStepDistance: number;
  /**
   * The ids of the track, the markers and the steps are built from it, as "range-marker-0".
   */
  testID: string;
  enableSliderClick: boolean;
  adCreditsEnabled: boolean;
}

/** The touch area of a marker, and how far beside the track a finger still moves it. */
export const TOUCH_DIMENSIONS = { height: 50, width: 50, borderRadius: 15, slipDisplacement: 200 };

/**
 * The value handlers are filled in because Slider calls them unchecked. The toggles may be
 * missing.
 */
export const DEFAULT_PROPS: SliderProps = {
  values: [0],
  onValuesChangeStart: NOOP,
  onValuesChange: NOOP,
  onValuesChangeFinish: NOOP,
  onMarkersPosition: NOOP,
  step: 1,
  min: 0,
  max: 10,
  enableLabel: false,
  touchDimensions: TOUCH_DIMENSIONS,
  customMarker: DefaultMarker,
  customMarkerLeft: DefaultMarker,
  customMarkerRight: DefaultMarker,
  customLabel: DefaultLabel,
  markerOffsetX: 0,
  markerOffsetY: 0,
  markerSize: 0,
  sliderLength: 280,
  onToggleOne: undefined,
  onToggleTwo: undefined,
  stepsAs: [],
  showSteps: false,
  showStepMarkers: true,
  showStepLabels: true,
  enabledOne: true,
  enabledTwo: true,
  allowOverlap: false,
  snapped: false,
  smoothSnapped: false,
  vertical: false,
  minMarkerOverlapDistance: 0,
  minMarkerOverlapStepDistance: 0,
  testID: '',
  enableSliderClick: false,
  adCreditsEnabled: false,
};
