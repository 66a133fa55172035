import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline, ChevronUpSmallOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { Pressable } from 'react-native';
import { useStepTexts } from '../../steps/fields/useStepTexts';
import { SearchStrip } from './SearchStrip';

interface Props {
  onEnterManually: () => void;
  isExpanded: boolean;
  onToggle: () => void;
}

/** The way out for a property that the search does not know. */
export function ManualEntrySection({ onEnterManually, isExpanded, onToggle }: Props) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  return (
    <Pressable
      testID="test-location-search-manual-entry-toggle"
      aria-expanded={isExpanded}
      onPress={onToggle}
      style={({ pressed }) => ({ padding: spacing('x4'), opacity: pressed ? 0.6 : 1 })}
    >
      <SearchStrip
        question={t('location_search_cant_find_address')}
        link={t('location_search_enter_manually')}
        onPress={onEnterManually}
      >
        <Icon icon={isExpanded ? ChevronDownSmallOutline : ChevronUpSmallOutline} />
      </SearchStrip>
    </Pressable>
  );
}
