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
import { configure, makeAutoObservable } from 'mobx';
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

/** Every store of the main shell, each with the stores that it needs. */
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
  readonly listingFeedback = new ListingFeedback(this.auth, this.appState);
  readonly listingIssues = new ListingIssues(this.auth, this.appState, this.listingFeedback);
  readonly listings = new Listings(
    this.auth,
    this.features,
    this.appState,
    this.netinfo,
    this.balanceCredit,
    () => this.updateListingOptions(),
    this.listingIssues,
  );
  readonly bulkAction = new BulkAction(this.auth, this.appState, this.listings);
  readonly listingManagementWebview = new ListingManagementWebview(this.features, this.appState);
  readonly leads = new LeadsService(this.auth, this.appState, this.features);
  readonly leadsDetailService = new LeadsDetailService(this.auth, this.appState);
  readonly labelsService = new LabelsService(this.auth, this.appState);
  readonly downloadLeadsService = new DownloadLeadsService(this.auth, this.appState);
  readonly dashboard = new Dashboard(
    this.auth,
    this.netinfo,
    this.balanceCredit,
    this.appState,
    () => this.updateListingOptions(),
  );
  readonly messages = new Messages(this.appState);
  readonly outage = new Outage(this.appState);
  readonly adProducts = new AdProducts(this.auth, this.appState);
  readonly adProductDetails = new AdProductDetails(this.auth, this.appState);
  readonly listingPrices = new ListingPrices(
    this.auth,
    this.appState,
    this.listings,
    this.adProductDetails,
  );
  readonly upsellService = new UpsellService(this.auth, this.appState);
  readonly listingPerformance = new ListingPerformance();
  readonly listingPerformanceInsightsService = new ListingPerformanceInsightsService(
    this.appState,
    this.auth,
  );
  readonly subscriptions = new NewsSubscription(this.auth, this.appState);
  readonly feedback = new Feedback(this.appState);
  readonly mediaReview = new RequestMediaReviewNetworkModule();
  readonly agent = new Agent(this.auth, this.appState);
  readonly searchOptions = new SearchOptions(this.appState);
  readonly agencySearch = new AgencySearch();
  readonly agency = new AgencyNetworkModule(this.appState);
  readonly segment = new Segment();
  readonly agentRatingReview = new AgentRatingReview(this.auth, this.appState);
  readonly tooltipStore = new TooltipStore();
  readonly entitlementEngine = new EntitlementEngine(this.auth, this.appState, this.features);
  readonly accountManager = new AccountManager(this.auth, this.appState);

  /** Resolves once the stores have back what they kept. The first screen waits for it. */
  readonly ready = Promise.all([
    persistFields(this.appState, 'locale', keptFields(this.appState)),
    persistFields(this.configs, 'configs', ['configs']),
    persistFields(this.auth, sessionItem, ['data']),
    persistFields(this.profile, 'profile', ['profileData']),
    persistFields(this.listingPerformanceInsightsService, 'listing-performance', [
      'isPerformanceBtnTooltipDismissed',
    ]),
    persistFields(this.inAppPurchase, 'ad-credit-purchases', ['mayHoldPurchases']),
    persistFields(this.tooltipStore, 'tooltip', [
      'currentStep',
      'maxSteps',
      'leadDisplayAttempts',
      'completedLeadTooltip',
    ]),
  ]);

  constructor() {
    makeAutoObservable(this, {}, { autoBind: true });
    provideConfigs(this.configs);
    providePreferences(this.appState);
    provideRequestStores(this);
  }

  /** The options of the listing editor come with its code, which the start does without. */
  private async updateListingOptions() {
    try {
      const { referenceDataUpdaterOf } = await import(
        '@vd/features/listing-editor/reference-data/referenceDataUpdaterOf'
      );
      await referenceDataUpdaterOf(this).updateReferenceDataIfNeeded();
    } catch (failure) {
      logFailure('updating the options of listings', failure);
    }
  }

  /** What the native layer is told of the session. */
  get info() {
    return { access_token: this.auth.data?.accessToken };
  }

  /** Forgets the agent: the stores in this order, then everything else that was kept for one. */
  clearStore() {
    this.dashboard.clear();
    this.listings.clear();
    this.profile.clear();
    this.auth.logout();
    this.agency.clear();
    this.netinfo.clear();
    this.bulkAction.clear();
    this.upsellService.clear();
    this.appState.clear();
    this.balanceCredit.clear();
    this.inAppPurchase.clear();
    this.leads.clear();
    this.features.clear();
    this.downloadLeadsService.clear();
    this.entitlementEngine.clear();
    this.accountManager.clear();
    this.agencySearch.clear();
    this.listingManagementWebview.clear();
    this.agentProfile.clear();
    AgentScope.empty().catch((failure) => logFailure('forgetting the agent', failure));
  }
}

export const appStore = new AppStore();
