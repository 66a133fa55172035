import { Icon } from '@tessel/icon';
import { ChevronLeftSmallOutline, ChevronRightSmallOutline, type TesselIcon } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View } from 'react-native';
import { buildPageItems } from './buildPageItems';

const stylesOf = oncePerTheme(({ borderRadius, color, spacing }) =>
  StyleSheet.create({
    container: {
      flexDirection: 'row',
      alignItems: 'center',
      alignSelf: 'center',
      marginVertical: spacing('x4'),
      borderRadius: borderRadius('large'),
      backgroundColor: color('fill/neutral/primary'),
    },
    button: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
    current: { borderRadius: 20, backgroundColor: color('fill/neutral/secondary') },
    disabled: { opacity: 0.3 },
    divider: {
      width: StyleSheet.hairlineWidth,
      height: 20,
      backgroundColor: color('border/active/primary'),
    },
  }),
);

interface Props {
  currentPage: number;
  totalPages: number;
  onPageChange: (page: number) => void;
}

/** Its arrows lead to the pages that have no button of their own. */
export function ProjectsPagination({ currentPage, totalPages, onPageChange }: Props) {
  const styles = stylesOf(useTessel());
  const labels = useLabels();

  const step = (icon: TesselIcon, label: string, page: number) => {
    const isMissing = page < 1 || page > totalPages;
    return (
      <Pressable
        role="button"
        aria-label={label}
        disabled={isMissing}
        hitSlop={2}
        onPress={() => onPageChange(page)}
        style={[styles.button, isMissing && styles.disabled]}
      >
        <Icon icon={icon} />
      </Pressable>
    );
  };

  return (
    <View style={styles.container}>
      {step(ChevronLeftSmallOutline, labels.previousPage, currentPage - 1)}
      {buildPageItems(currentPage, totalPages).map((item, index) => {
        // biome-ignore-start lint/suspicious/noArrayIndexKey: gaps have no other identity
        if (item.type === 'divider') return <View key={index} style={styles.divider} />;
        if (item.type === 'ellipsis') return <Text key={index}>…</Text>;
        // biome-ignore-end lint/suspicious/noArrayIndexKey: see above
        const isCurrent = item.page === currentPage;
        return (
          <Pressable
            key={`page-${item.page}`}
            role="button"
            aria-label={`${labels.page} ${item.page}`}
            aria-selected={isCurrent}
            hitSlop={2}
            onPress={() => onPageChange(item.page)}
            style={[styles.button, isCurrent && styles.current]}
          >
            <Text typography={isCurrent ? 'label/s' : 'body/s'}>{item.page}</Text>
          </Pressable>
        );
      })}
      {step(ChevronRightSmallOutline, labels.nextPage, currentPage + 1)}
    </View>
  );
}
