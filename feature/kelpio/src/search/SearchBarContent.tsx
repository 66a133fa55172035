import { RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { PinLocationOutline, SearchMagnifyingGlassOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useTexts } from '../useTexts';
import { AnimatedPlaceholder } from './AnimatedPlaceholder';

interface Props {
  handleSearchPress: () => void;
  onSearchButtonPress: () => void;
}

export function SearchBarContent({ handleSearchPress, onSearchButtonPress }: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  return (
    <View style={[styles.row, { gap: spacing('x2') }]}>
      <Surface.Pressable
        testID="test-kelpio-search-input"
        aria-label={t('search.placeholder')}
        onPress={handleSearchPress}
        borderWidth={1}
        borderRadius="medium"
        borderColor="border/active/tertiary"
        backgroundColor="fill/neutral/secondary"
        elevation="soft/down/small"
        style={[styles.field, { gap: spacing('x2'), paddingHorizontal: spacing('x3') }]}
      >
        <Icon icon={PinLocationOutline} />
        <AnimatedPlaceholder />
      </Surface.Pressable>
      <RoundButton
        type="primary"
        testID="test-kelpio-search-button"
        aria-label={t('search.button')}
        onPress={onSearchButtonPress}
      >
        <SearchMagnifyingGlassOutline />
      </RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  field: { flex: 1, flexDirection: 'row', alignItems: 'center' },
});
