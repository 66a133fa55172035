import { NOOP } from '@vd/base/constants/defaults';
import { ListingStatusCodes, SelectionType } from '@vd/base/constants/listingCodes';
import { observeAll } from '@vd/domain/observeAll';
import { forgetWithAgent } from '@vd/domain/requests/forgetWithAgent';
import { compareStructural, observableRef, reaction, runInAction } from 'mobx';
import { chooseListingStatus } from '../filters/chooseListingStatus';
import { getFreshFilters } from '../filters/defaultFilters';
import { keepChoices } from '../filters/keepChoices';
import type { MessageType } from '../MessageType';
import { ListingActions } from './ListingActions';
import { defaultParams, initialFetchInfo } from './ListingChoices';

interface Selection {
  type: SelectionType;
  /** The chosen listings or, when all are selected, those taken out again. */
  value: number[];
  /** How many listings one action may take. */
  limit: number;
  /** The agent has not selected anything yet. */
  isInitialMessageShown: boolean;
}

const initialSelection: Selection = {
  type: SelectionType.PartialSelect,
  value: [],
  limit: 100,
  isInitialMessageShown: true,
};

const noHelp: { isVisible: boolean; type: MessageType | null } = { isVisible: false, type: null };

/** My Listings. Each class that it builds on adds one thing that listings can do. */
export class Listings extends ListingActions {
  isMultiselectMode = false;
  selected = initialSelection;

  notificationHelpMessage = noHelp;
  notificationHelpMessageShowCount: Partial<Record<MessageType, number>> = {};
  isPriceAlertNotificationOnLMPShown = false;
  isPriceAlertNotificationOnBottomSheetShown = false;
  /** The campaign of the notification that opened the list. */
  currentCampaign?: string = undefined;
  /** Set by the screen that shows a bottom sheet over the list. */
  hideBottomSheet: () => void = NOOP;
  readonly filtersUpdater: () => void;

  constructor(...stores: ConstructorParameters<typeof ListingActions>) {
    super(...stores);
    observeAll<Listings>(this, {
      data: observableRef,
      searchData: observableRef,
      filters: observableRef,
      listingRankingData: observableRef,
      listingRankingDataV2: observableRef,
      hideBottomSheet: observableRef,
      filtersUpdater: false,
    });
    this.filtersUpdater = reaction(() => this.featuresStore.data, this.renewFilters, {
      equals: compareStructural,
    });
    forgetWithAgent(
      this,
      'leadsExist',
      'currentCampaign',
      'listingRankingData',
      'listingRankingDataV2',
      'rankPrediction',
      'korvelAffectedListingIds',
      'uniqueSearchRecords',
      'postListingAction',
      'postActionListingId',
      'postAdProductActionListingId',
      'updateAvailableListingStatus',
      'notificationHelpMessageShowCount',
    );
  }

  /** How many listings an action on the selection takes. */
  get selectedAmount() {
    const { type, value, limit } = this.selected;
    if (type === SelectionType.PartialSelect) return value.length;
    return Math.max(0, Math.min(this.dataTotal, limit) - value.length);
  }

  selectListing(id: number) {
    this.select({ value: [...this.selected.value, id] });
  }

  selectAll() {
    this.select({ type: SelectionType.AllSelect, value: [] });
  }

  unselectAll() {
    this.select({ type: SelectionType.PartialSelect, value: [] });
  }

  disableMultiselectMode() {
    this.isMultiselectMode = false;
    this.selected = initialSelection;
  }

  toggleNotificationHelpMessage(isVisible: boolean, type: MessageType | null, deferred = true) {
    const toggle = () => {
      if (isVisible && type) {
        const counts = this.notificationHelpMessageShowCount;
        this.notificationHelpMessageShowCount = { ...counts, [type]: (counts[type] ?? 0) + 1 };
      }
      this.notificationHelpMessage = { isVisible, type };
    };
    if (deferred) setTimeout(() => runInAction(toggle));
    else toggle();
  }

  /** Forgets the agent. A load that still runs shows nothing any more. */
  clear() {
    this.fetches.forget();
    this.fetchListingsCancelToken?.abort('canceled due to logout');
    this.fetchListingsCancelToken = null;
    this.stopRankPoll();
    this.disableMultiselectMode();
    Object.assign(this, {
      dataTotal: 0,
      totalListingsUnderSelectedStatusCode: 0,
      data: [],
      searchData: [],
      asked: '',
      answered: { data: '', searchData: '' },
      searchText: '',
      isSearchVisible: false,
      filters: getFreshFilters(this.featuresStore.data),
      displayedListingsCode: ListingStatusCodes.Active,
      sortParam: null,
      fetchParams: defaultParams,
      fetchInfo: initialFetchInfo,
      isPressedOnNotification: false,
      isDisplayedListingFromNotification: false,
      notificationHelpMessage: noHelp,
    });
  }

  private select(selection: Partial<Selection>) {
    this.selected = { ...this.selected, isInitialMessageShown: false, ...selection };
  }

  /**
   * Other flags offer other filters and products. They come a moment after each start, when the agent
   * may have chosen already.
   */
  private renewFilters() {
    const filters = keepChoices(getFreshFilters(this.featuresStore.data), this.filters);
    this.filters = chooseListingStatus(filters, this.displayedListingsCode);
    if (this.fetchInfo.loaded) this.fetchListing({ isUpdate: true });
  }
}
