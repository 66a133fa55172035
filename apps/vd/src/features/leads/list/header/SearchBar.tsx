import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { SearchField } from '@tessel/search-field';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { LEADS_SEARCH, MAIN_MODALS } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import type { useCollapsibleHeader } from '@vd/shell/overlays/collapsible-header';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';
import { LEADS_HEADER } from './useCollapsingHeader';

interface Props {
  collapsible: Pick<ReturnType<typeof useCollapsibleHeader>, 'isVisible'>;
  educationBannerVisibility: boolean;
}

/** Shows whose leads the list is narrowed to, and leads to the search. */
export const SearchBar = observer(({ collapsible, educationBannerVisibility }: Props) => {
  const { leads } = useStore();
  const { color } = useTessel();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const { isEmptyData } = leads;
  const { selectedTitle } = leads.searchOptions;
  const isRaised = collapsible.isVisible(LEADS_HEADER) && educationBannerVisibility;
  const placeholder = formatMessage({ id: 'lead.search.bar.placeholder' });

  const handleSearchPress = () => navigation.navigate(MAIN_MODALS, { screen: LEADS_SEARCH });

  const showAll = () => {
    leads.clearSearch();
    leads.refreshLeads();
  };

  return (
    <Surface
      elevation={isRaised ? 'soft/down/small' : undefined}
      borderRadius="medium"
      style={styles.bar}
      {...injectViewId('lead-screen-search')}
    >
      <SearchField disabled={isEmptyData} currentLength={selectedTitle.length}>
        <SearchField.InputLayout onPress={handleSearchPress}>
          <SearchField.InputLayout.Input
            editable={false}
            onPress={handleSearchPress}
            placeholder={placeholder}
            {...(!isEmptyData && { placeholderTextColor: color('text/active/secondary') })}
            value={selectedTitle}
          />
          <SearchField.InputLayout.ClearButton
            aria-label={formatMessage({ id: 'common.clear' })}
            onPress={showAll}
          />
        </SearchField.InputLayout>
      </SearchField>
    </Surface>
  );
});

// The shadow of the field lies around it.
const styles = StyleSheet.create({ bar: { overflow: 'visible' } });
