import { Config } from '@core/env';
import { type IconName, Icons } from '@vd/base/constants/Icons';
import { Countries } from '@vd/base/constants/markets';
import type { CardContext } from '@vd/domain/listing/actions/CardContext';
import type { FeatureFlags } from '@vd/domain/listing/FeatureFlags';
import { isActive } from '@vd/domain/listing/facts/listingStates';
import type { CardActions } from '../actions/useCardActions';
import { getActivateTitle } from './getActivateTitle';

export interface CardMenuEntry {
  id: string;
  /** The key of its text. */
  title: string;
  icon: IconName;
  onPress: () => void;
  /** Stands at the end of the line: a dot where there is something to read, or the word "New". */
  marker?: 'dot' | 'new';
}

/** What the agent can do with a listing, by its status, the market and the agent's switches. */
export function getMenuData(
  card: CardContext,
  actions: CardActions,
  flags: FeatureFlags,
): CardMenuEntry[] {
  const { item, isListCardExpanded } = card;
  const entry = (
    id: string,
    title: string,
    icon: IconName,
    press: (card: CardContext) => unknown,
    marker?: CardMenuEntry['marker'],
  ) => ({ id: `option-${id}`, title, icon, onPress: () => void press(card), marker });

  const edit = entry('edit', 'common.edit', Icons.Edit, actions.editListing);
  const note = entry(
    'note',
    'listing.note',
    Icons.Document,
    actions.openNote,
    item.notes ? 'dot' : undefined,
  );
  const preview = entry('live-preview', 'listings.live_preview', Icons.Show, actions.openPreview);

  if (!isActive(item)) {
    return [
      edit,
      note,
      entry('activate', getActivateTitle(item), Icons.ArrowUpCircled, actions.activateAdProduct),
      preview,
      entry('remove', 'common.removed', Icons.Trash, actions.handleDeleteButton),
    ];
  }

  const availability =
    Config.COUNTRY === Countries.Th
      ? entry('mark-sold', 'listings.mark_sold', Icons.CheckCircled, actions.handleMarkSoldPress)
      : entry(
          'update-status',
          'listings.update_status',
          Icons.CheckCircled,
          actions.openAvailability,
          'new',
        );
  const select = entry(
    'select-multiple',
    'listings.select_multiple',
    Icons.MultiselectCheckbox,
    actions.selectListing,
  );
  return [
    edit,
    note,
    availability,
    ...(flags['mobile-bulk-actions'] && !isListCardExpanded ? [select] : []),
    entry('share', 'listings.share', Icons.Share, actions.shareListing),
    preview,
    entry('deactivate', 'listings.deactivate', Icons.Deactivate, actions.deactivateListing),
  ];
}
