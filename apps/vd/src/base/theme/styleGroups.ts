import type { ImageStyle, TextStyle, ViewStyle } from 'react-native';

/** A style, a colour that a component takes as such, or the colours of a gradient. */
type Member = ViewStyle | TextStyle | ImageStyle | string | readonly string[];
type StyleGroups = Record<string, Record<string, Member>>;

/** Named styles by screen or component, checked where they are written. */
export const styleGroups = <const Groups extends StyleGroups>(groups: Groups) => groups;
