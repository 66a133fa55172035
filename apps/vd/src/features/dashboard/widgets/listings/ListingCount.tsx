import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { WidgetProps } from '@vd/domain/home/WidgetProps';
import { WidgetSection } from '@vd/domain/home/WidgetSection';
import { useStore } from '@vd/domain/useStore';
import { WarningBulk } from '@vd/kit/WarningBulk';
import { observer } from 'mobx-react-lite';
import { ScrollView } from 'react-native';
import { type CountItem, ItemList } from './ItemList';
import { MyListingsSummary, type SummaryData } from './summary/MyListingsSummary';

interface Data extends SummaryData {
  /** The agent has as many listings as the package allows. */
  listingLimit: { title?: string; message?: string };
}

const idOf = ({ id, name = '' }: CountItem) => id ?? name.replaceAll(' ', '');

/** How many listings the agent has, by status and product. */
export const ListingCount = observer(({ id, title, data = {} }: WidgetProps<Data>) => {
  const { features } = useStore();
  const { listingStyle } = useTheme();
  const { counts = [], filterOptions, performanceCta, listingLimit } = data;
  if (features.data['unified-listing-overview-app']) {
    return <MyListingsSummary id={id} data={{ counts, filterOptions, performanceCta }} />;
  }
  return (
    <WidgetSection id={id} title={title}>
      {listingLimit && (
        <WarningBulk
          title={listingLimit.title?.trim()}
          description={listingLimit.message?.trim()}
          containerStyle={listingStyle.warning}
        />
      )}
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={listingStyle.cards}
      >
        {counts.map((item) => (
          <ItemList key={idOf(item)} {...item} id={idOf(item)} styles={listingStyle} />
        ))}
      </ScrollView>
    </WidgetSection>
  );
});
