import { Button } from '@tessel/button';
import { Text, type TextProps } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';

export interface EmptyStateProps extends Omit<ViewProps, 'children'> {
  picture?: ReactNode;
  title?: string;
  titleProps?: TextProps;
  /** A sentence, in which a part may be pressed. */
  body?: ReactNode;
  bodyProps?: TextProps;
  /** What the one button says. */
  action?: string;
  actionTestID?: string;
  /** Without it there is no button. */
  onAction?: () => void;
}

/** Stands where there is nothing to show, or nothing could be had: says why, and what to do. */
export function EmptyState({
  picture,
  title,
  titleProps,
  body,
  bodyProps,
  action,
  actionTestID,
  onAction,
  style,
  ...view
}: EmptyStateProps) {
  const { spacing } = useTessel();
  return (
    <View {...view} style={[styles.column, { gap: spacing('x4') }, style]}>
      {picture}
      <View style={[styles.texts, { gap: spacing('x2') }]}>
        {!!title && (
          <Text
            role="heading"
            typography="label/l"
            numberOfLines={2}
            {...titleProps}
            style={styles.centred}
          >
            {title}
          </Text>
        )}
        {!!body && (
          <Text
            typography="body/xs"
            color="text/active/secondary"
            {...bodyProps}
            style={styles.centred}
          >
            {body}
          </Text>
        )}
      </View>
      {onAction && (
        <Button type="secondary" testID={actionTestID} onPress={onAction}>
          <Button.Text>{action}</Button.Text>
        </Button>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  column: { alignItems: 'center' },
  texts: { width: '100%', maxWidth: 328 },
  centred: { textAlign: 'center' },
});
