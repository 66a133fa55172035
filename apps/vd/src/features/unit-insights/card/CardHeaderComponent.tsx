/*
 * Lays out the header of a card: an element on the left, a title with a subtitle in the middle and
 * an element on the right. Direction and gaps come from the style of the caller, so the same tree
 * serves as a row or as a column. Each side element is drawn only if it is given.
 */
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { shouldRenderContent } from '../components';

export interface CardHeaderProps {
  header: {
    title?: string;
    subtitle?: string;
    leftElement?: ReactNode;
    rightElement?: ReactNode;
    /**
     * Not read by the component below; the style passed in has to reflect it already.
     */
    layout?: 'horizontal' | 'vertical';
  };
  style?: StyleProp<ViewStyle>;
}

export function CardHeaderComponent({ header, style }: CardHeaderProps) {
  const { title = '', subtitle, leftElement, rightElement } = header;
  // The middle view stays even when it has no texts, since its growth keeps the right element at
  // the end of a row.
  return (
    <View style={style} {...injectViewId('card-header')}>
      {leftElement && (
        <View style={styles.left} {...injectViewId('card-header-left')}>
          {leftElement}
        </View>
      )}
      <View style={styles.content} {...injectViewId('card-header-content')}>
        {[title, subtitle].some(shouldRenderContent) && (
          <SectionHeader title={title} subtitle={subtitle} />
        )}
      </View>
      {rightElement && (
        <View style={styles.right} {...injectViewId('card-header-right')}>
          {rightElement}
        </View>
      )}
    </View>
  );
}

function SectionHeader({ title, subtitle }: { title: string; subtitle?: string }) {
  // The hook sits inside the JSX but runs on every render, as React requires, because no condition
  // surrounds it.
  return (
    <View style={{ gap: useTessel().spacing('x2') }} {...injectViewId('card-section-header')}>
      <Text role="heading" typography="label/l" {...injectViewId('card-title')}>
        {title}
      </Text>
      {!!subtitle && (
        <Text typography="caption/xs" {...injectViewId('card-subtitle')}>
          {subtitle}
        </Text>
      )}
    </View>
  );
}

/**
 * The side elements are aligned across the direction of the header: top and bottom in a row, left
 * and right edge in a column.
 */
const styles = StyleSheet.create({
  left: { alignSelf: 'flex-start' },
  content: { flexGrow: 1, flexShrink: 1 },
  right: { alignSelf: 'flex-end' },
});
