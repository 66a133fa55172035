import { Icon } from '@tessel/icon';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { IconChevronRight } from '@vd/artwork/controls/IconChevronRight';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';
import { CARD_HEIGHT, CARD_WIDTH } from './cardSizes';

/** Leads from the newest listings of a group to all of them. */
export function SeeAllCard({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useLocalize();
  return (
    <Surface.Pressable
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="large"
      style={styles.card}
      onPress={onPress}
      {...injectViewId('listing-preview-see-all-card')}
    >
      <Text typography="label/s">{formatMessage({ id: 'performance_report.seeAll' })}</Text>
      <Icon icon={IconChevronRight} width={16} height={16} />
    </Surface.Pressable>
  );
}

const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    width: CARD_WIDTH,
    height: CARD_HEIGHT,
  },
});
