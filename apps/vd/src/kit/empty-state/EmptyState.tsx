import { Text } from '@tessel/text';
import { useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { EmptyStateImage } from './EmptyStateImage';
import { EmptyStateRemoteImage, type PictureSource } from './EmptyStateRemoteImage';
import { MAX_WIDTH } from './pictureBox';

export interface EmptyStateProps extends ViewProps {
  imageSource?: PictureSource;
  title?: string;
  /** A text, in which a part may be pressed. */
  body?: ReactNode;
  /** Shown in place of the picture. */
  children?: ReactNode;
}

export function EmptyStateComponent({
  imageSource,
  title,
  body,
  children,
  testID = 'tessel-empty-state',
  ...view
}: EmptyStateProps) {
  const { spacing } = useTessel();
  return (
    <View testID={testID} {...view}>
      {children ?? <EmptyStateRemoteImage source={imageSource} />}
      <View style={[styles.texts, { gap: spacing('x2'), marginTop: spacing('x4') }]}>
        {!!title && (
          <Text
            typography="label/l"
            color="text/active/primary"
            numberOfLines={2}
            style={styles.centered}
          >
            {title}
          </Text>
        )}
        {!!body && (
          <Text typography="body/xs" color="text/active/secondary" style={styles.centered}>
            {body}
          </Text>
        )}
      </View>
    </View>
  );
}

/** Stands where there is nothing to show, and says why. */
export const EmptyState = withStaticProperties(EmptyStateComponent, { Image: EmptyStateImage });

const styles = StyleSheet.create({
  texts: { width: '100%', maxWidth: MAX_WIDTH, alignSelf: 'center' },
  centered: { textAlign: 'center' },
});
