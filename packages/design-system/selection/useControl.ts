import { type SurfacePressableProps, usePressableState } from '@tessel/surface';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { pressBySpace } from './pressBySpace';

export type ControlProps = Omit<SurfacePressableProps, 'children' | 'style' | 'onPress'> & {
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
};

/** What a control gives its pressable surface, and the state that it shares with its parts. */
export const useControl = (props: Omit<ControlProps, 'children' | 'style'>, press: () => void) =>
  usePressableState({ ...props, ...pressBySpace(press, props.disabled), onPress: press });
