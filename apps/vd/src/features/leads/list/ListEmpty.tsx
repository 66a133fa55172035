import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import emptyState from '@vd/artwork/packed/emptyState.svg';
import { EmptyState } from '@vd/kit/empty-state';
import { injectViewId } from '@vd/kit/test-ids';
import { LIST, MAIN, MAIN_MODALS } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { StyleSheet } from 'react-native';

/** Says why there are no leads, and leads an agent who never had one to the listings. */
export const ListEmpty = observer(() => {
  const { leads } = useStore();
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();
  const isFiltered = leads.totalFilterCount > 0;
  const isSearched = !!leads.searchOptions.selectedTitle;

  const openListings = () =>
    navigation.navigate(MAIN_MODALS, {
      screen: MAIN,
      params: { screen: MAIN, params: { screen: LIST } },
    });

  const [title, body] = isFiltered
    ? ['common.empty_state.no_exact_matches', 'lead.no_result_filters_match']
    : [
        'lead.empty_result_title',
        isSearched ? 'lead.no_result_for_search' : 'lead.empty_result_desc',
      ];

  return (
    <Surface
      style={[styles.centered, { padding: spacing('x6'), gap: spacing('x4') }]}
      {...injectViewId('lead-list-empty')}
    >
      <EmptyState
        imageSource={emptyState}
        title={formatMessage({ id: title })}
        body={formatMessage({ id: body })}
      />
      {!isFiltered && !isSearched && (
        <Button onPress={openListings} {...injectViewId('lead-list-empty-cta')}>
          <Button.Text>{formatMessage({ id: 'lead.empty_action' })}</Button.Text>
        </Button>
      )}
    </Surface>
  );
});

const styles = StyleSheet.create({
  centered: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
});
