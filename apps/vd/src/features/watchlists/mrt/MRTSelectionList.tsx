import { FlashList } from '@shopify/flash-list';
import { BadgeSmall } from '@tessel/badge';
import { Icon } from '@tessel/icon';
import { ChevronDownSmallOutline, ChevronUpSmallOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { NoResults } from '@vd/kit/NoResults';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListItem } from '../components/ListItem';
import type { MRTLine, MRTStation } from '../stores/places/MRT_LINES';
import { searchByMRTViewModelOf } from '../stores/places/SearchByMRTViewModel';

type Row =
  { kind: 'line' | 'whole line'; line: MRTLine } | { kind: 'station'; station: MRTStation };

const rowOf = (station: MRTStation): Row => ({ kind: 'station', station });

/** A line, and beneath it all that it opens. */
const unfold = (line: MRTLine): Row[] => [
  { kind: 'line', line },
  { kind: 'whole line', line },
  ...line.stations.map(rowOf),
];

/** The lines with their stations; while something is searched for, the stations that it finds. */
export const MRTSelectionList = observer(() => {
  const model = searchByMRTViewModelOf(useStore());
  const { formatMessage } = useLocalize();
  const { selectedIds, searchText, displayedData, selectedLine, mrt } = model;
  const [expanded, setExpanded] = useState<readonly string[]>(selectedLine ? [selectedLine] : []);
  useEffect(() => () => model.setSelectedLine(''), [model]);

  const rows: Row[] = searchText
    ? displayedData.map(rowOf)
    : mrt.data.flatMap((line) =>
        expanded.includes(line.code) ? unfold(line) : { kind: 'line', line },
      );

  const toggle = (code: string) =>
    setExpanded(
      expanded.includes(code) ? expanded.filter((one) => one !== code) : [...expanded, code],
    );

  if (rows.length === 0) return <NoResults />;
  return (
    <FlashList
      data={rows}
      extraData={selectedIds}
      // At first no line above the selected one is unfolded.
      initialScrollIndex={Math.max(
        0,
        mrt.data.findIndex(({ code }) => code === selectedLine),
      )}
      automaticallyAdjustKeyboardInsets
      keyboardDismissMode="on-drag"
      keyboardShouldPersistTaps="handled"
      getItemType={({ kind }) => kind}
      keyExtractor={(row, index) =>
        row.kind === 'station' ? `${row.station.id}-${index}` : `${row.kind} ${row.line.code}`
      }
      renderItem={({ item: row }) => {
        if (row.kind === 'station') {
          const { id, name } = row.station;
          return (
            <ListItem
              item={{ code: id, description: name }}
              isSelected={selectedIds.includes(id)}
              onPress={() => model.toggleSelection(id)}
            />
          );
        }
        const { line } = row;
        const count = model.countOf(line);
        if (row.kind === 'line') {
          return (
            <LineRow
              line={line}
              selectedCount={count}
              isExpanded={expanded.includes(line.code)}
              onPress={() => toggle(line.code)}
            />
          );
        }
        const description = formatMessage(
          { id: 'trendwell.search.search_by_mrt.list_all_item_description' },
          { description: line.name },
        );
        return (
          <ListItem
            item={{ code: line.code, description }}
            isSelected={count === line.stations.length || (count > 0 && 'indeterminate')}
            onPress={() => model.toggleLine(line)}
          />
        );
      }}
    />
  );
});

interface LineRowProps {
  line: MRTLine;
  selectedCount: number;
  isExpanded: boolean;
  onPress: () => void;
}

/** A line, which unfolds into its stations. */
const LineRow = ({ line, selectedCount, isExpanded, onPress }: LineRowProps) => (
  <Surface.Pressable
    accessibilityRole="button"
    aria-expanded={isExpanded}
    backgroundColor="surface"
    borderColor="border/active/secondary"
    borderBottomWidth={1}
    onPress={onPress}
    style={styles.row}
  >
    <View style={[styles.code, { backgroundColor: line.color }]}>
      <Text typography="label/xs" color="text/static/primary">
        {line.code}
      </Text>
    </View>
    <Text typography="body/s" style={styles.name}>
      {line.name}
    </Text>
    {selectedCount > 0 && (
      <BadgeSmall type="secondary">
        <BadgeSmall.Text>{String(selectedCount)}</BadgeSmall.Text>
      </BadgeSmall>
    )}
    <Icon icon={isExpanded ? ChevronUpSmallOutline : ChevronDownSmallOutline} />
  </Surface.Pressable>
);

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 52,
    paddingHorizontal: 16,
    paddingVertical: 8,
  },
  code: { borderRadius: 16, paddingHorizontal: 12, paddingVertical: 4 },
  name: { flex: 1 },
});
