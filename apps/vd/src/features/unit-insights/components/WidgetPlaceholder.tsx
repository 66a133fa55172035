/*
 * Draws three grey shapes in a box while a widget is not there yet. The box takes its size from
 * the window, or its width from the parent, and the shapes are laid over it from the `parts`
 * table, so a change of outline is made in that table.
 */
import { Placeholder } from '@tessel/placeholder';
import { Platform } from '@vd/base/theme/Platform';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { injectViewId } from '@vd/kit/injectViewId';
import { memo } from 'react';
import { type DimensionValue, StyleSheet, useWindowDimensions, View } from 'react-native';

export interface WidgetPlaceholderProps {
  id?: string;
  isAnimating?: boolean;
  /** In place of the width of the screen less its margins. */
  useParentWidth?: boolean;
}

/** An icon, a heading and a body, by their places and shares of the whole. */
const parts: readonly {
  /**
   * Counted from the corner of the inner box, in which the parts are positioned absolutely.
   */
  left: number;
  top: number;
  /**
   * A percentage is a share of the inner box: in a window 400 wide the box is 200 high, so the
   * body of 60% is 120 high and ends at 166.
   */
  width: DimensionValue;
  height: DimensionValue;
}[] = [
  { left: 0, top: 0, width: 36, height: 36 },
  { left: 46, top: 6, width: '60%', height: '13%' },
  { left: 0, top: 46, width: '100%', height: '60%' },
];

/** Stands where a widget will appear. */
export const WidgetPlaceholder = memo(
  ({ id, isAnimating = true, useParentWidth = false }: WidgetPlaceholderProps) => {
    const { subscriptionStyle, home } = useTheme();
    // The height is half the window's width even when the width comes from the parent.
    const { width } = useWindowDimensions();
    return (
      <View
        style={[subscriptionStyle.container, home.placeholder, useParentWidth && styles.stretched]}
        {...injectViewId(id)}
      >
        <View
          style={{
            width: useParentWidth ? '100%' : width - 2 * Platform.SizeScale(16),
            height: width / 2,
          }}
        >
          {parts.map((part, index) => (
            <Placeholder
              key={part.top}
              animation={isAnimating ? 'glow' : 'none'}
              style={[styles.part, part, { borderRadius: index ? 0 : 18 }]}
            />
          ))}
        </View>
      </View>
    );
  },
);
WidgetPlaceholder.displayName = 'WidgetPlaceholder';

const styles = StyleSheet.create({ stretched: { width: '100%' }, part: { position: 'absolute' } });
