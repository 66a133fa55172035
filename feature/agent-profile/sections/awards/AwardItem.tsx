import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View } from 'react-native';
import { ExpandableButton } from '../../kit/read-more/ExpandableButton';
import { VdAwardIcon } from './VdAwardIcon';

interface Props {
  title: string;
  date: string;
  description?: string;
  issuedBy?: string;
  /** Of a description that is clipped. */
  maxLines?: number;
  shouldClipDescription?: boolean;
  expandMode?: 'expand' | 'modal';
  onPress?: () => void;
  withSeparator?: boolean;
}

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    award: { flexDirection: 'row', width: '100%', gap: spacing('x3') },
    separated: {
      paddingBottom: spacing('x4'),
      borderBottomWidth: 1,
      borderBottomColor: color('border/active/secondary'),
    },
    texts: { flex: 1, gap: spacing('x1') },
  }),
);

export function AwardItem({
  title,
  date,
  description = '',
  issuedBy,
  maxLines = 3,
  shouldClipDescription,
  expandMode = 'expand',
  onPress,
  withSeparator,
}: Props) {
  const styles = stylesOf(useTessel());
  const small = { typography: 'caption/xs', color: 'text/active/secondary' } as const;
  return (
    <Pressable
      disabled={!onPress}
      onPress={onPress}
      style={[styles.award, withSeparator && styles.separated]}
    >
      <VdAwardIcon />
      <View style={styles.texts}>
        <Text typography="label/s">{title}</Text>
        <Text {...small}>{[date, issuedBy].filter(Boolean).join(' | ')}</Text>
        {shouldClipDescription ? (
          <ExpandableButton
            {...small}
            text={description}
            maxLines={maxLines}
            readMoreTypography="caption/s"
            expandMode={expandMode}
          />
        ) : (
          !!description && <Text {...small}>{description}</Text>
        )}
      </View>
    </Pressable>
  );
}
