import { useScreenEnd } from '@core/navigation';
import { Icon } from '@tessel/icon';
import { LockPrivateOutline, type TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useDebounced } from '@vd/base/hooks/useDebounced';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NoResults } from '@vd/kit/NoResults';
import { TrendwellSearchPlaceholder } from '@vd/kit/TrendwellSearchPlaceholder';
import type { ReactElement } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { ChoiceRow } from '../locations/ChoiceRow';
import { SearchPage } from '../locations/SearchPage';

interface Props<Match> {
  searchText: string;
  onChangeText: (text: string) => void;
  onClear: () => void;
  onSearch: () => void;
  matches: readonly Match[];
  keyOf: (match: Match) => string;
  renderMatch: (match: Match) => ReactElement;
  isLoading: boolean;
  hasFoundNothing: boolean;
  /** The keys of the texts. */
  placeholder: string;
  notice: string;
  everybody: string;
  icon: TesselIcon;
  onChooseEverybody: () => void;
}

/** In milliseconds after the last letter. */
const pause = 500;

/** Finds the agent or the agency whose listings a watchlist is about. */
export function MatchSearch<Match>({
  searchText,
  onChangeText,
  onClear,
  onSearch,
  matches,
  keyOf,
  renderMatch,
  isLoading,
  hasFoundNothing,
  placeholder,
  notice,
  everybody,
  icon,
  onChooseEverybody,
}: Props<Match>) {
  const { formatMessage } = useLocalize();
  const search = useDebounced(onSearch, pause);
  const isNobody = hasFoundNothing && !isLoading && !!searchText;
  return (
    <SearchPage
      title={formatMessage({ id: 'common.search' })}
      placeholder={formatMessage({ id: placeholder })}
      text={searchText}
      onChangeText={(text) => {
        onChangeText(text);
        if (text) search.call(undefined);
      }}
      onClear={onClear}
      notice={
        <View style={styles.notice}>
          <Icon icon={LockPrivateOutline} width={16} height={16} />
          <Text typography="body/xxs" color="text/active/secondary" style={styles.text}>
            {formatMessage({ id: notice })}
          </Text>
        </View>
      }
    >
      <FlatList
        data={matches}
        contentContainerStyle={useScreenEnd()}
        keyboardDismissMode="on-drag"
        keyboardShouldPersistTaps="handled"
        keyExtractor={(match, index) => `${keyOf(match)}-${index}`}
        renderItem={({ item }) => renderMatch(item)}
        ListEmptyComponent={
          isNobody ? (
            <NoResults />
          ) : (
            <ChoiceRow
              icon={icon}
              title={formatMessage({ id: everybody })}
              onPress={onChooseEverybody}
            />
          )
        }
      />
      {isLoading && <TrendwellSearchPlaceholder />}
    </SearchPage>
  );
}

const styles = StyleSheet.create({
  notice: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { flex: 1 },
});
