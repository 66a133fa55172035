import { SearchField } from '@tessel/search-field';
import { useDebounced } from '@vd/base/hooks/useDebounced';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { apexaAgentOf } from '@vd/domain/placements/apexaAgentOf';
import type { SlotTab } from '@vd/domain/placements/slotTabs';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

const pause = 300;

/** Where the agent types the place of a slot. */
export const SlotSearch = observer(({ tab }: { tab: SlotTab }) => {
  const store = apexaAgentOf(useStore());
  const { formatMessage } = useLocalize();
  const label = formatMessage({ id: 'apexa_agent.search' }, { category: tab.categoryName });
  const suggest = useDebounced((text: string) => {
    if (text.trim()) store.searchSuggestions(tab);
  }, pause);

  const write = (text: string) => {
    store.clearSearch();
    store.searchText = text;
    suggest.call(text);
  };
  return (
    <View style={{ paddingHorizontal: 16, paddingVertical: 8 }}>
      {/* A link may name a place without a text: that search can be cleared as well. */}
      <SearchField currentLength={store.isSearching ? 1 : store.searchText.length}>
        <SearchField.InputLayout>
          <SearchField.InputLayout.Input
            value={store.searchText}
            onChangeText={write}
            placeholder={label}
            accessibilityLabel={label}
            returnKeyType="search"
          />
          <SearchField.InputLayout.ClearButton onPress={() => write('')} />
        </SearchField.InputLayout>
      </SearchField>
    </View>
  );
});
SlotSearch.displayName = 'SlotSearch';
