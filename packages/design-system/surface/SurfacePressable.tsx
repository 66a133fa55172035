/*
 * Draws a pressable whose tokens, style and children may be plain values or functions of the
 * interaction state. styleIn and contentIn resolve them through stateToToken for one state;
 * byState decides whether they run right away with the resting state or are handed to Pressable as
 * callbacks. Disabled comes from the props, not from what Pressable reports.
 */
import { type ColorToken, type ElevationToken, useTessel } from '@tessel/theme';
import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  type View,
  type ViewStyle,
} from 'react-native';
import { Foreground } from './Foreground';
import { type ByState, type InteractionState, stateToToken } from './InteractionState';
import { mergeState } from './mergeState';
import { type Frame, surfaceStyle, takeFrame } from './surfaceStyles';
import { useStyleBorderRadius } from './useStyleBorderRadius';

export type SurfacePressableProps = Omit<PressableProps, 'children' | 'disabled' | 'style'> &
  Frame & {
    backgroundColor?: ByState<ColorToken | undefined>;
    borderColor?: ByState<ColorToken | undefined>;
    foregroundColor?: ByState<ColorToken | undefined>;
    elevation?: ByState<ElevationToken | undefined>;
    disabled?: boolean;
    style?: ByState<StyleProp<ViewStyle>>;
    children?: ByState<ReactNode>;
    ref?: Ref<View>;
  };

const atRest = { pressed: false };

/** A surface to press. Every token may depend on whether it is pressed, hovered, focused or disabled. */
export function SurfacePressable(props: SurfacePressableProps) {
  const tessel = useTessel();
  const { widths, radii, rest } = takeFrame(props);
  // Defaults fill in omitted props, not a function's result: a borderColor function that returns
  // undefined gives a transparent border. An elevation function counts as present even when it
  // returns undefined, so the background is still surface.
  const {
    elevation,
    backgroundColor = elevation ? 'surface' : undefined,
    borderColor = 'border/active/primary',
    foregroundColor,
    disabled,
    style,
    children,
    ...pressable
  } = rest;
  const corners = useStyleBorderRadius(radii);

  const styleIn = (state: InteractionState) => [
    surfaceStyle(
      tessel,
      stateToToken(backgroundColor, state),
      stateToToken(borderColor, state),
      stateToToken(elevation, state),
      ...widths,
    ),
    corners,
    stateToToken(style, state),
  ];

  const contentIn = (state: InteractionState) => {
    const tint = stateToToken(foregroundColor, state);
    return (
      <>
        {stateToToken(children, state)}
        {tint && <Foreground color={tessel.color(tint)} style={corners} />}
      </>
    );
  };

  // The framework renders a pressable again at every touch only where something depends on it.
  const byState = <Result,>(render: (state: InteractionState) => Result, ...values: unknown[]) =>
    values.some((value) => typeof value === 'function')
      ? (reported: { pressed: boolean }) => render(mergeState(reported, disabled))
      : render(mergeState(atRest, disabled));

  // What stands before the spread can be replaced by the caller, such as the press delay. Each
  // byState call must list the values its renderer resolves: if the one function among them were
  // left out, it would run with the resting state and not follow a press.
  return (
    <Pressable
      accessibilityRole={pressable.onPress ? 'button' : undefined}
      unstable_pressDelay={120}
      hitSlop={4} // the small controls are 36 high
      {...pressable}
      disabled={disabled}
      style={byState(styleIn, style, backgroundColor, borderColor, elevation)}
    >
      {byState(contentIn, children, foregroundColor)}
    </Pressable>
  );
}
SurfacePressable.displayName = 'Surface.Pressable';
