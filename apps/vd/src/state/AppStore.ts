import { sessionItem } from '@core/identity';
import { AgentScope } from '@core/lifecycle';
import { BulkAction } from '@vd/features/ad-products/stores/BulkAction';
import { ListingPrices } from '@vd/features/ad-products/stores/ListingPrices';
import { UpsellService } from '@vd/features/ad-products/upsell/UpsellService';
import { AdCreditPurchases } from '@vd/features/credits/AdCreditPurchases';
import {
  DownloadLeadsService,
  LabelsService,
  LeadsDetailService,
  LeadsService,
} from '@vd/features/leads/stores';
import { ListingPerformanceInsightsService } from '@vd/features/listing-performance/store/ListingPerformanceInsightsService';
import {
  ListingFeedback,
  ListingIssues,
  ListingManagementWebview,
  Listings,
} from '@vd/features/listings/stores';
import { AgentRatingReview } from '@vd/features/ratings/AgentRatingReview';
import { provideConfigs } from '@vd/shell/endpoints';
import { providePreferences } from '@vd/shell/locale/preferences';
import { logFailure } from '@vd/shell/logging';
import { provideRequestStores } from '@vd/shell/network';
import { persistFields } from '@vd/shell/utilities/persistFields';
import { actionBound, computed, configure, makeObservable } from 'mobx';
import { AppState, keptFields } from './AppState';
import { AgentProfile } from './account/AgentProfile';
import { BalanceCredit } from './account/BalanceCredit';
import { AdProductDetails } from './ad-products/AdProductDetails';
import { AdProducts } from './ad-products/AdProducts';
import { ListingPerformance } from './ad-products/ListingPerformance';
import { Configs } from './configs/Configs';
import { Dashboard } from './dashboard/Dashboard';
import { Messages } from './dashboard/Messages';
import { Outage } from './dashboard/Outage';
import { AccountManager } from './entitlements/AccountManager';
import { EntitlementEngine } from './entitlements/EntitlementEngine';
import { Features } from './features/Features';
import { Feedback } from './feedback/Feedback';
import { NewsSubscription } from './feedback/NewsSubscription';
import { RequestMediaReviewNetworkModule } from './feedback/RequestMediaReviewNetworkModule';
import { Netinfo } from './network/Netinfo';
import { AgencyNetworkModule } from './search/AgencyNetworkModule';
import { AgencySearch } from './search/AgencySearch';
import { Agent } from './search/Agent';
import { SearchOptions } from './search/SearchOptions';
import { Segment } from './search/Segment';
import { Auth } from './session/Auth';
import { TooltipStore } from './tooltip/TooltipStore';

// Screens and requests write single fields of the stores as they go.
configure({ enforceActions: 'never' });

/**
 * Every store of the main shell, each with the stores that it needs. Those that a first screen can do
 * without are made when they are first asked for: so the start need not run their code.
 */
export class AppStore {
  readonly appState = new AppState();
  readonly configs = new Configs(this.appState);
  readonly netinfo = new Netinfo();
  readonly auth = new Auth(this.appState);
  readonly profile = this.auth.profile;
  readonly features = new Features(this.auth, this.appState);
  readonly balanceCredit = new BalanceCredit(this.auth, this.appState);
  readonly inAppPurchase = new AdCreditPurchases(this.auth, this.appState, this.balanceCredit);
  readonly agentProfile = new AgentProfile(this.auth, this.appState);
  readonly messages = new Messages(this.appState);
  readonly outage = new Outage(this.appState);
  readonly listingPerformanceInsightsService = new ListingPerformanceInsightsService(
    this.appState,
    this.auth,
  );
  readonly tooltipStore = new TooltipStore();
  readonly entitlementEngine = new EntitlementEngine(this.auth, this.appState, this.features);
  readonly accountManager = new AccountManager(this.auth, this.appState);

  private readonly made = new Map<unknown, object>();

  /** Resolves once the stores have back what they kept. The first screen waits for it. */
  readonly ready = Promise.all([
    persistFields(this.appState, 'locale', keptFields(this.appState)),
    persistFields(this.configs, 'configs', ['configs']),
    persistFields(this.auth, sessionItem, ['data']),
    persistFields(this.profile, 'profile', ['profileData']),
    persistFields(this.listingPerformanceInsightsService, 'listing-performance', [
      'isPerformanceBtnTooltipDismissed',
    ]),
    persistFields(this.inAppPurchase, 'ad-credit-purchases', [
      'mayHoldPurchases',
      'isApprovalAwaited',
    ]),
    persistFields(this.tooltipStore, 'tooltip', [
      'currentStep',
      'maxSteps',
      'leadDisplayAttempts',
      'completedLeadTooltip',
    ]),
  ]);

  constructor() {
    makeObservable(this, { info: computed, clearStore: actionBound });
    provideConfigs(this.configs);
    providePreferences(this.appState);
    provideRequestStores(this);
  }

  get listingFeedback() {
    return this.one(ListingFeedback, this.auth, this.appState);
  }

  get listingIssues() {
    return this.one(ListingIssues, this.auth, this.appState, this.listingFeedback);
  }

  get listings() {
    return this.one(
      Listings,
      this.auth,
      this.features,
      this.appState,
      this.netinfo,
      this.balanceCredit,
      this.updateListingOptions,
      this.listingIssues,
    );
  }

  get bulkAction() {
    return this.one(BulkAction, this.auth, this.appState, this.listings);
  }

  get listingManagementWebview() {
    return this.one(ListingManagementWebview, this.features, this.appState);
  }

  get leads() {
    return this.one(LeadsService, this.auth, this.appState, this.features);
  }

  get leadsDetailService() {
    return this.one(LeadsDetailService, this.auth, this.appState);
  }

  get labelsService() {
    return this.one(LabelsService, this.auth, this.appState);
  }

  get downloadLeadsService() {
    return this.one(DownloadLeadsService, this.auth, this.appState);
  }

  get dashboard() {
    return this.one(
      Dashboard,
      this.auth,
      this.netinfo,
      this.balanceCredit,
      this.appState,
      this.updateListingOptions,
    );
  }

  get adProducts() {
    return this.one(AdProducts, this.auth, this.appState);
  }

  get adProductDetails() {
    return this.one(AdProductDetails, this.auth, this.appState);
  }

  get listingPrices() {
    return this.one(ListingPrices, this.auth, this.appState, this.listings, this.adProductDetails);
  }

  get upsellService() {
    return this.one(UpsellService, this.auth, this.appState);
  }

  get listingPerformance() {
    return this.one(ListingPerformance);
  }

  get subscriptions() {
    return this.one(NewsSubscription, this.auth, this.appState);
  }

  get feedback() {
    return this.one(Feedback, this.appState);
  }

  get mediaReview() {
    return this.one(RequestMediaReviewNetworkModule);
  }

  get agent() {
    return this.one(Agent, this.auth, this.appState);
  }

  get searchOptions() {
    return this.one(SearchOptions, this.appState);
  }

  get agencySearch() {
    return this.one(AgencySearch);
  }

  get agency() {
    return this.one(AgencyNetworkModule, this.appState);
  }

  get segment() {
    return this.one(Segment);
  }

  get agentRatingReview() {
    return this.one(AgentRatingReview, this.auth, this.appState);
  }

  private one<Needs extends unknown[], Store extends object>(
    Kind: new (...needs: Needs) => Store,
    ...needs: Needs
  ) {
    const known = this.made.get(Kind);
    if (known instanceof Kind) return known;
    const store = new Kind(...needs);
    this.made.set(Kind, store);
    return store;
  }

  /** Empties a store, if anybody has asked for it. */
  private empty(Kind: new (...needs: never[]) => { clear(): void }) {
    const store = this.made.get(Kind);
    if (store instanceof Kind) store.clear();
  }

  /** The options of the listing editor come with its code, which the start does without. */
  private readonly updateListingOptions = async () => {
    try {
      const { referenceDataUpdaterOf } = await import(
        '@vd/features/listing-editor/reference-data/referenceDataUpdaterOf'
      );
      await referenceDataUpdaterOf(this).updateReferenceDataIfNeeded();
    } catch (failure) {
      logFailure('updating the options of listings', failure);
    }
  };

  /** What the native layer is told of the session. */
  get info() {
    return { access_token: this.auth.data?.accessToken };
  }

  /** Forgets the agent: the stores in this order, then everything else that was kept for one. */
  clearStore() {
    this.empty(Dashboard);
    this.empty(Listings);
    this.profile.clear();
    this.auth.logout();
    this.empty(AgencyNetworkModule);
    this.netinfo.clear();
    this.empty(BulkAction);
    this.empty(UpsellService);
    this.appState.clear();
    this.balanceCredit.clear();
    this.inAppPurchase.clear();
    this.empty(LeadsService);
    this.features.clear();
    this.empty(DownloadLeadsService);
    this.entitlementEngine.clear();
    this.accountManager.clear();
    this.empty(AgencySearch);
    this.empty(ListingManagementWebview);
    this.agentProfile.clear();
    AgentScope.empty().catch((failure) => logFailure('forgetting the agent', failure));
  }
}

export const appStore = new AppStore();
