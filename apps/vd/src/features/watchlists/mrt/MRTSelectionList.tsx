import { ListItem } from '@vd/kit/multiselect-list';
import { NoResults } from '@vd/kit/no-results';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { SectionList } from 'react-native';
import type { MRTLine, MRTStation } from '../stores/places/MRT_LINES';
import { searchByMRTViewModelOf } from '../stores/places/SearchByMRTViewModel';
import { LineRow } from './LineRow';

interface Section {
  /** Missing for what a search finds. */
  line?: MRTLine;
  /** The first one stands for the whole line, and has no id. */
  data: readonly MRTStation[];
}

/** The lines with their stations; while something is searched for, the stations that it finds. */
export const MRTSelectionList = observer(() => {
  const model = searchByMRTViewModelOf(useStore());
  const { formatMessage } = useLocalize();
  const [expanded, setExpanded] = useState<readonly string[]>([]);
  const { selectedIds, searchText, displayedData, mrt } = model;

  const sections: Section[] = searchText
    ? [{ data: displayedData }]
    : mrt.data.map((line) => ({
        line,
        data: expanded.includes(line.code) ? [{ id: '', name: '' }, ...line.stations] : [],
      }));

  const toggle = (code: string) =>
    setExpanded(
      expanded.includes(code) ? expanded.filter((one) => one !== code) : [...expanded, code],
    );

  if (searchText && displayedData.length === 0) return <NoResults />;
  return (
    <SectionList
      sections={sections}
      extraData={selectedIds}
      stickySectionHeadersEnabled
      initialNumToRender={25}
      keyboardShouldPersistTaps="handled"
      keyExtractor={({ id }, index) => `${id}-${index}`}
      renderSectionHeader={({ section: { line } }) =>
        line ? (
          <LineRow
            line={line}
            selectedCount={model.countOf(line)}
            isExpanded={expanded.includes(line.code)}
            onPress={() => toggle(line.code)}
          />
        ) : null
      }
      renderItem={({ item: { id, name }, section: { line } }) => {
        if (id || !line) {
          return (
            <ListItem
              item={{ code: id, description: name }}
              isSelected={selectedIds.includes(id)}
              onPress={() => model.toggleSelection(id)}
            />
          );
        }
        const count = model.countOf(line);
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
