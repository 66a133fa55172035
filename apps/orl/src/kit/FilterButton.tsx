import { Chip, type ChipProps } from '@tessel/chip';
import { Icon } from '@tessel/icon';
import { FilterOutline } from '@tessel/icons';
import { StyleSheet } from 'react-native';

interface Props extends Omit<ChipProps, 'active' | 'children'> {
  /** Of the filters that are set. */
  count: number;
}

/** Opens the filters of a list, and is dark while some are set. */
export const FilterButton = ({ count, 'aria-label': label, ...chip }: Props) => (
  <Chip
    active={count > 0}
    aria-label={`${label} ${count || ''}`.trim()}
    style={styles.chip}
    {...chip}
  >
    <Icon
      icon={FilterOutline}
      color={count > 0 ? 'icon/active/tertiary' : 'icon/active/primary'}
      width={20}
      height={20}
    />
    {count > 0 && <Chip.Text>{count}</Chip.Text>}
  </Chip>
);

const styles = StyleSheet.create({ chip: { minHeight: 40, paddingHorizontal: 9 } });
