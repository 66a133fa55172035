import { IconDeskora } from '@vd/kit/icon-font';
import { QuickFilter } from '@vd/kit/quick-filter';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { MultiselectOverlay } from '../../list/header/MultiselectOverlay';
import { QuickFilterType } from './QuickFilterType';

/** Opens the search field, and closes it. */
export const QuickSearch = observer(
  ({ onFilterClose }: { onFilterClose?: (type: QuickFilterType) => void }) => {
    const { listings } = useStore();
    const { formatMessage } = useLocalize();
    const { quickFilters } = useTheme();
    return (
      <MultiselectOverlay>
        <QuickFilter
          id="quick-search"
          accessibilityLabel={formatMessage({ id: 'common.search' })}
          iconName={IconDeskora.icons.Magnify}
          iconStyle={quickFilters.icon}
          isActive={listings.isSearchVisible}
          containerStyle={quickFilters.chip}
          onPress={() => {
            onFilterClose?.(QuickFilterType.Search);
            listings.toggleQuickSearch();
          }}
        />
      </MultiselectOverlay>
    );
  },
);
