import { Icon } from '@tessel/icon';
import { SearchMagnifyingGlassOutline } from '@tessel/icons';
import { SearchField } from '@tessel/search-field';
import { RadioGroup } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Platform } from '@vd/base/theme/Platform';
import Fuse from 'fuse.js';
import { useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';

export interface BlockListProps {
  options?: readonly string[];
  selectedValue?: string;
  onBlockSelect?: (value: string) => void;
  showSearchBar?: boolean;
}

const none: readonly string[] = [];

const renderOption = ({ item }: { item: string }) => (
  <RadioGroup.Radio value={item}>
    <RadioGroup.Radio.Label>{item}</RadioGroup.Radio.Label>
  </RadioGroup.Radio>
);

/** What there is to choose from, with a search that forgives slips of the finger. */
export function BlockList({
  options = none,
  selectedValue = '',
  onBlockSelect,
  showSearchBar,
}: BlockListProps) {
  const { formatMessage } = useLocalize();
  const [text, setText] = useState('');
  const matches = useMatches(options, text);

  const [given, setGiven] = useState(selectedValue);
  const [chosen, setChosen] = useState(selectedValue);
  if (given !== selectedValue) {
    setGiven(selectedValue);
    setChosen(selectedValue);
  }

  return (
    <View>
      {showSearchBar && (
        <SearchField>
          <SearchField.InputLayout>
            <SearchField.InputLayout.Input
              keyboardType="numbers-and-punctuation"
              placeholder={formatMessage({ id: 'unit_insights.block_modal.search_placeholder' })}
              value={text}
              onChangeText={setText}
            />
          </SearchField.InputLayout>
        </SearchField>
      )}
      {matches.length > 0 ? (
        <RadioGroup
          labelFirst={false}
          value={chosen}
          onValueChange={(value) => {
            if (!value) return;
            setChosen(value);
            onBlockSelect?.(value);
          }}
        >
          {/* A street of houses has hundreds of numbers. */}
          <FlatList
            data={matches}
            keyExtractor={String}
            renderItem={renderOption}
            keyboardShouldPersistTaps="handled"
            style={styles.list}
          />
        </RadioGroup>
      ) : (
        <NoMatch />
      )}
    </View>
  );
}

function NoMatch() {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  return (
    <View style={[styles.empty, { gap: spacing('x1'), minHeight: 0.3 * Platform.deviceHeight }]}>
      <Icon
        icon={SearchMagnifyingGlassOutline}
        width={spacing('x10')}
        height={spacing('x10')}
        color="icon/inactive/primary"
      />
      <Text typography="body/xs" color="text/inactive/primary">
        {formatMessage({ id: 'unit_insights.confirm_address_screen.error_message' })}
      </Text>
      <Text typography="body/xs" color="text/inactive/primary" style={styles.note}>
        {formatMessage({ id: 'unit_insights.confirm_address_screen.no_results_note' })}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  list: { height: 328 },
  empty: { alignItems: 'center', justifyContent: 'center' },
  note: { textAlign: 'center' },
});

/** The options that resemble a text, the best first; all of them when there is none. */
function useMatches(options: readonly string[], text: string) {
  const matcher = useMemo(() => new Fuse(options, { threshold: 0.4 }), [options]);
  return useMemo(() => {
    const sought = text.trim();
    return sought ? matcher.search(sought).map(({ item }) => item) : options;
  }, [matcher, options, text]);
}
