import { Newest } from '@core/lifecycle';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { NET_INFO } from '@vd/base/navigation/routes';
import { isServiceOutage } from '@vd/base/utilities/serviceOutage';
import type { FormatMessage } from '@vd/base/utilities/text/FormatMessage';
import type { AppState } from '@vd/domain/AppState';
import type { Features } from '@vd/domain/features/Features';
import { Progress } from '@vd/domain/requests/Progress';
import { perform } from '@vd/domain/requests/perform';
import type { Auth } from '@vd/domain/session/Auth';
import type { FilterCategory, LeadFilters } from '../filters/leadFilters';
import { INITIAL_FILTER_DATA } from '../filters/leadFilters';
import { totalFilterCount } from '../filters/quickFilters';
import type { Lead } from '../Lead';
import { type ContactCta, LeadCtaClickSource } from '../leadAnalytics';
import type { LeadSection } from '../leadSections';
import { findAndUpdateLeadItem, mergeDataWithSections, removeLead, timeOf } from '../leadSections';
import { readLeads } from '../readLead';
import { LeadManagementClient, type LeadReply } from './LeadManagementClient';
import {
  filterParams,
  filterValue,
  initialPagination,
  initialSearchOptions,
  isAskedFor,
  type ListPagination,
  leadQuery,
} from './leadQuery';

interface LeadPage extends LeadReply {
  pagination?: Partial<ListPagination>;
}

/** A lead is the same however often somebody enquires; its date is not. */
const enquiryOf = ({ leadId, updatedOn }: Lead) => `${leadId} ${updatedOn}`;

const withoutTexts: FormatMessage = ({ id }) => id;

/** The leads that the agent asks to see, as they come in and as the agent deals with them. */
export abstract class LeadList {
  filters: LeadFilters = INITIAL_FILTER_DATA;
  totalFilterCount = 0;
  searchOptions = initialSearchOptions;
  paginationInfo = initialPagination;

  data: LeadSection[] = [];
  fetchInfo = new Progress();
  isRefreshing = false;
  isFetchMore = false;
  /** The next page was asked for and did not come. */
  isPageMissing = false;
  /** Other filters have been chosen, and their leads are on the way. */
  appliedFilter = false;
  /** The first load of the screen has ended, however it did. */
  initialLoaded = false;
  unreadLeadCount = 0;
  totalLeads = 0;
  /** The leads of this agent have been counted, or are being counted. */
  isCounted = false;
  /** Translates the titles of the sections. Set by the screen of the list. */
  formatMessage?: FormatMessage = undefined;

  protected readonly fetches = new Newest();
  protected readonly counts = new Newest();
  protected asked = '';
  protected answered = '';
  /** Where the last answer ended, whatever has been asked in vain since. */
  protected answeredPagination = initialPagination;
  /** The contacts that the service does not know of yet, each by its lead. */
  readonly untold = new Map<string, { name: string; tell: () => Promise<void> }>();
  /** What came in since the first page was asked for, which may lack it. */
  arrived: Lead[] = [];

  protected readonly client: LeadManagementClient;

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    readonly features: Features,
  ) {
    this.client = new LeadManagementClient(authStore, appStateStore);
  }

  getFilterValue(key: FilterCategory) {
    return filterValue(this.filters, key);
  }

  getFilterParams() {
    return filterParams(this.filters);
  }

  /** The query of the next page. */
  getLeadsCriteriaParams() {
    return { ...this.client.agent, ...leadQuery(this, this.paginationInfo) };
  }

  resetFilters() {
    this.filters = INITIAL_FILTER_DATA;
    this.totalFilterCount = 0;
  }

  /** What is shown answers an earlier question: the last one still waits, or has failed. */
  get isOutdated() {
    return this.asked !== this.answered;
  }

  /** There is nothing to filter or to search. */
  get isEmptyData() {
    const { selectedTitle } = this.searchOptions;
    const isNarrowed = this.totalFilterCount > 0 || selectedTitle !== '';
    return this.data.length === 0 && this.totalLeads === 0 && !isNarrowed;
  }

  onLoading() {
    this.fetchInfo.begin();
  }

  offLoading(error?: unknown) {
    this.fetchInfo.end(error);
  }

  /** Loads the next page; the first one, unless the last reply has told where the next begins. */
  async fetchLeads(initial = false) {
    const query = this.getLeadsCriteriaParams();
    const isFetchMore = query.updatedBefore !== undefined;
    const question = JSON.stringify({ ...query, page: 0, updatedBefore: '' });
    this.asked = question;
    if (!isFetchMore) this.arrived = [];
    await perform({
      task: 'fetchLeads',
      fetches: this.fetches,
      progress: {
        begin: () => {
          this.isFetchMore = isFetchMore;
          this.isPageMissing = false;
          this.onLoading();
        },
        end: (error) => {
          this.stopRefreshing();
          this.isPageMissing = isFetchMore && error !== undefined;
          this.offLoading(error);
        },
      },
      send: () => this.client.get<LeadPage>('/lead-management/leads', query),
      show: ({ isSuccess, data: records, pagination }) => {
        if (!isSuccess) return;
        const data = readLeads(records);
        this.answered = question;
        this.getResultCountWithSearchOptions(pagination?.totalRecords ?? 0);
        this.showLeads(isFetchMore ? this.data : [], data);
        if (!isFetchMore) this.showNewer(this.arrived);
        const updatedBefore = data.at(-1)?.updatedOn ?? '';
        this.paginationInfo = { ...initialPagination, ...pagination, updatedBefore };
        this.answeredPagination = this.paginationInfo;
        this.fetchLeadCount();
      },
      fail: (failure) => {
        if (!isServiceOutage(failure)) return;
        const onTryAgain = () => (isFetchMore ? this.fetchLeads() : this.refreshLeads(initial));
        NavigationService.navigate(NET_INFO, { onTryAgain });
      },
    });
    if (initial) this.initialLoaded = true;
  }

  /** Does nothing while a page is on its way, and after the last one. */
  async loadMoreLeads() {
    const { hasNext, updatedBefore } = this.paginationInfo;
    if (hasNext && updatedBefore && !this.fetchInfo.loading) await this.fetchLeads();
  }

  /** Begins again with the first page. */
  async refreshLeads(initial = false) {
    this.isRefreshing = true;
    this.paginationInfo = initialPagination;
    await this.fetchLeads(initial);
    // What could not be refreshed can still be continued.
    const isAsBefore = this.paginationInfo === initialPagination && !this.isOutdated;
    if (isAsBefore) this.paginationInfo = this.answeredPagination;
  }

  async setQuickFilters(key: FilterCategory, values: string[], initial = false) {
    await this.applyFilters({ ...this.filters, [key]: values }, initial);
  }

  /** Shows the leads of other filters. A category that is not named does not restrict them. */
  async applyFilters(filters: Partial<LeadFilters>, initial = false) {
    this.filters = { ...INITIAL_FILTER_DATA, ...filters };
    this.totalFilterCount = totalFilterCount(this.filters);
    this.appliedFilter = true;
    await this.refreshLeads(initial);
  }

  getResultCountWithSearchOptions(total: number) {
    this.searchOptions = { ...this.searchOptions, count: total };
  }

  async fetchLeadCount() {
    this.isCounted = true;
    await perform({
      task: 'fetchLeadCount',
      fetches: this.counts,
      send: () =>
        this.client.get<LeadReply<{ totalLeads: number; unread: number }>>(
          '/lead-management/leads-count',
          this.client.agent,
        ),
      show: ({ isSuccess, data }) => {
        if (!isSuccess || !data) return;
        this.totalLeads = data.totalLeads;
        this.unreadLeadCount = data.unread;
      },
    });
  }

  /** Shows an enquiry that has just come in. Tells whether it is one that the agent asks to see. */
  addNewLead(lead: Lead) {
    if (!isAskedFor(lead, this)) return false;
    this.arrived = [...this.arrived, lead];
    if (this.isOutdated) return true;
    const isKnown = this.data.some(({ data }) => data.some(({ leadId }) => leadId === lead.leadId));
    this.showNewer([lead]);
    if (!isKnown) this.getResultCountWithSearchOptions(this.searchOptions.count + 1);
    return true;
  }

  /** Shows what has come in while nobody could tell of it. The agent stays at the same lead. */
  async fetchMissedLeads() {
    this.fetchLeadCount();
    if (!this.fetchInfo.loaded || this.isOutdated) return;
    const question = this.asked;
    const query = { ...this.getLeadsCriteriaParams(), updatedBefore: undefined };
    await perform({
      task: 'fetchMissedLeads',
      send: () => this.client.get<LeadPage>('/lead-management/leads', query),
      show: ({ isSuccess, data: records, pagination }) => {
        if (!isSuccess || question !== this.answered || this.isOutdated) return;
        const data = readLeads(records);
        const shown = new Set(this.data.flatMap((section) => section.data.map(enquiryOf)));
        const missed = data.filter((lead) => !shown.has(enquiryOf(lead)));
        // With nothing in common, there would be a gap.
        if (shown.size > 0 && missed.length === data.length) {
          this.refreshLeads();
          return;
        }
        this.getResultCountWithSearchOptions(pagination?.totalRecords ?? 0);
        this.showNewer(missed);
      },
    });
  }

  /** Resolves with whether the service knows now that the agent has contacted the enquirer. */
  async markAsContacted(leadId: string, cta: ContactCta, source: LeadCtaClickSource) {
    return perform({
      task: 'Mark As Contacted',
      send: async () => {
        const request = { leadId, cta, source };
        const reply = await this.client.post('/lead-management/mark-as-contacted', request);
        if (!reply.isSuccess) throw new Error('Error while marking as contacted');
      },
      show: () => {
        if (source === LeadCtaClickSource.LeadCard) {
          this.data = findAndUpdateLeadItem(leadId, this.data, true, true) ?? this.data;
        }
        this.fetchLeadCount();
      },
    });
  }

  /** Resolves with whether the service knows now that the agent has read the lead. */
  async markAsRead({ leadId }: Pick<Lead, 'leadId'>) {
    let isKnown = false;
    await perform({
      task: 'Mark As Read',
      send: () => this.client.post('/lead-management/mark-as-read', { leadIds: [leadId] }),
      show: ({ isSuccess }) => {
        if (!isSuccess) return;
        isKnown = true;
        this.data = findAndUpdateLeadItem(leadId, this.data, false, true) ?? this.data;
        this.fetchLeadCount();
      },
      fail: (failure) => {
        // A load that still runs ends by itself.
        if (!this.fetchInfo.loading) this.offLoading(failure);
      },
    });
    return isKnown;
  }

  protected stopRefreshing() {
    this.isRefreshing = false;
    this.isFetchMore = false;
    this.appliedFilter = false;
  }

  /** Who has enquired again moves to the top. An answer may be older than what is shown. */
  private showNewer(leads: Lead[]) {
    for (const lead of leads) {
      const shown = this.data.flatMap(({ data }) => data);
      const known = shown.find(({ leadId }) => leadId === lead.leadId);
      if (known && timeOf(known) >= timeOf(lead)) continue;
      this.showLeads(known ? removeLead(this.data, lead.leadId) : this.data, [lead]);
    }
  }

  private showLeads(sections: LeadSection[], leads: Lead[]) {
    this.data = mergeDataWithSections(sections, leads, this.formatMessage ?? withoutTexts);
  }
}
