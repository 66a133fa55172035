import { Newest } from '@core/lifecycle';
import { ListingStatusCodes } from '@vd/base/constants/listingCodes';
import { MediaStatusCodes } from '@vd/base/constants/mediaCodes';
import { refusalOf } from '@vd/base/network/failures';
import type { AppState } from '@vd/domain/AppState';
import type { Features } from '@vd/domain/features/Features';
import { FieldTags, Screen } from '@vd/domain/reference-data/editorEnums';
import type { ListingDocument, ListingMediaItem } from '@vd/domain/reference-data/ListingDocument';
import type { Auth } from '@vd/domain/session/Auth';
import { makeAutoObservable, observableRef, reaction, runInAction } from 'mobx';
import { LayoutAnimation, Platform } from 'react-native';
import { completeListing, dropFloorPlans } from '../document/completeListing';
import { copyOf } from '../document/listingFacts';
import { isActive, isPropertyNull, wasActive } from '../document/listingPredicates';
import {
  findCoverPhoto,
  mediaOf,
  withoutFloorPlan,
  withoutMedium,
} from '../document/mediaSections';
import type { DataScreen } from '../fields/DataScreen';
import { MediaDetailScreen } from '../media/MediaDetailScreen';
import type { RulesConfiguration } from '../rules/RulesConfiguration';
import { rulesApiResponse } from '../rules/rulesApiResponse';
import { provideEditor } from '../validation/editorInUse';
import { type ListingKey, ListingService, type SaveOutcome } from './ListingService';
import { LocationScreen } from './LocationScreen';
import { SummaryScreen } from './SummaryScreen';
import { UnitDetailScreen } from './UnitDetailScreen';

export type LibraryFloorPlan = ListingMediaItem & { id: number };

export interface LateOutcome extends SaveOutcome {
  saveAgain: () => Promise<SaveOutcome>;
}

type OnLoaded = (listing: ListingDocument) => void;
type OnFailure = (message?: string) => void;

const steps = Object.values(Screen);

/** The fields with which an agent describes a place that the reference data does not hold. */
const temporaryAddressFields = [
  FieldTags.District,
  FieldTags.HdbState,
  FieldTags.PropertyName,
  FieldTags.StreetName,
  FieldTags.Top,
];

/** A listing that nobody has loaded yet has no members. */
const emptyListing = (): ListingDocument => ({});
const isUnloaded = (listing: ListingDocument) => Object.keys(listing).length === 0;

/** The listing editor: the listing as it was loaded, and as the agent edits it in four steps. */
export class EditListingContainer {
  isHeaderShown = true;
  originalListing = emptyListing();
  workingCopyListing = emptyListing();
  currentStep: Screen = Screen.Location;
  /** The postal code on the screen is known. */
  isPostalCodeValid = false;
  /** The floor plans of the project that the listing shows, by id. */
  selectedFloorPlans = new Map<number, LibraryFloorPlan>();
  originalSelectedFloorPlans = new Map<number, LibraryFloorPlan>();
  config: RulesConfiguration;

  readonly locationScreen: LocationScreen;
  readonly unitDetailScreen: UnitDetailScreen;
  readonly mediaDetailScreen: MediaDetailScreen;
  readonly summaryScreen: SummaryScreen;

  /** Begins anew with every listing: what was asked for the one before comes too late. */
  private readonly sessions = new Newest();
  private readonly service: ListingService;
  /** While a listing is being saved: whether the editor still shows it. */
  private saving?: () => boolean = undefined;
  private loads = 0;
  private shownLoad = 0;

  constructor(
    readonly authStore: Auth,
    readonly appStateStore: AppState,
    readonly features: Features,
  ) {
    this.config = rulesApiResponse[appStateStore.locale]();
    this.service = new ListingService(authStore, appStateStore);
    makeAutoObservable<EditListingContainer, 'saving'>(
      this,
      {
        saving: false,
        authStore: false,
        appStateStore: false,
        features: false,
        config: observableRef,
        selectedFloorPlans: observableRef,
        originalSelectedFloorPlans: observableRef,
      },
      { autoBind: true },
    );
    this.locationScreen = new LocationScreen(appStateStore, features);
    this.unitDetailScreen = new UnitDetailScreen(appStateStore, features);
    this.mediaDetailScreen = new MediaDetailScreen(
      this.fetchListingInfo,
      appStateStore,
      this.removeMediaFromListingObject,
      this.loadAfterUpload,
    );
    this.summaryScreen = new SummaryScreen(appStateStore);
    reaction(
      () => appStateStore.locale,
      (locale) => {
        this.config = rulesApiResponse[locale]();
      },
    );
    provideEditor(this);
  }

  /** The listing that the steps read and change. */
  get listing() {
    return this.workingCopyListing;
  }

  set listing(listing: ListingDocument) {
    this.workingCopyListing = listing;
  }

  get currentScreen() {
    return this.getScreen(this.currentStep);
  }

  get nextScreen() {
    return steps[steps.indexOf(this.currentStep) + 1] ?? this.currentStep;
  }

  get hasUnsavedData() {
    return steps.some((step) => this.getScreen(step).hasUnsavedData);
  }

  get isTempProperty() {
    return isPropertyNull(this.listing);
  }

  get isListingActive() {
    return isActive(this.listing);
  }

  get isListingDraft() {
    return this.listing.statusCode === ListingStatusCodes.Draft;
  }

  get isListingPasting() {
    return wasActive(this.listing);
  }

  get isShowCannotEditAnymoreNoteForTempProperty() {
    return this.currentScreen.fields.some(
      ({ tag, isVisible }) => isVisible && temporaryAddressFields.some((field) => field === tag),
    );
  }

  getScreen(step: Screen): DataScreen {
    const screens: Partial<Record<Screen, DataScreen>> = {
      [Screen.Location]: this.locationScreen,
      [Screen.Media]: this.mediaDetailScreen,
      [Screen.Summary]: this.summaryScreen,
    };
    return screens[step] ?? this.unitDetailScreen;
  }

  /** Brings the fields of the step on the screen up to date. */
  show() {
    return this.currentScreen.showFields(this.listing, this.config);
  }

  /** Gives every field its options anew. */
  async renewOptions() {
    const { listing, config } = this;
    await Promise.all(steps.map((step) => this.getScreen(step).renewOptions(listing, config)));
  }

  async moveToScreen(step: Screen, then?: () => void) {
    this.currentStep = step;
    then?.();
    await this.show();
  }

  moveToNextScreen(then?: () => void) {
    return this.moveToScreen(this.nextScreen, then);
  }

  toggleHeader(isShown: boolean) {
    this.isHeaderShown = isShown;
    if (Platform.OS === 'ios') {
      const { keyboard } = LayoutAnimation.Types;
      const { opacity } = LayoutAnimation.Properties;
      LayoutAnimation.configureNext(LayoutAnimation.create(300, keyboard, opacity));
    }
  }

  removeMediaFromListingObject(mediaId: number, mediaClass: string) {
    this.workingCopyListing = withoutMedium(this.workingCopyListing, mediaId, mediaClass);
    this.service.mediaChanges.begin();
  }

  /** Notes what the service has already taken of a medium, which may have been loaded again since. */
  changeMedium(mediaId: number, mediaClass: string, change: Partial<ListingMediaItem>) {
    const medium = mediaOf(this.workingCopyListing, mediaClass).find(({ id }) => id === mediaId);
    if (medium) Object.assign(medium, change);
    this.service.mediaChanges.begin();
  }

  getNextListingInfo(listing: ListingKey) {
    return this.service.loadNewest(listing);
  }

  private loadAfterUpload(listing: ListingKey) {
    this.service.mediaChanges.begin();
    return this.getNextListingInfo(listing);
  }

  /** Loads a listing into the editor; the one that is there when none is given. */
  async fetchListingInfo(
    listing: ListingKey = this.workingCopyListing,
    onLoaded?: OnLoaded,
    onFailed?: OnFailure,
    replaceOriginal = false,
  ) {
    if (listing.id === undefined) return onFailed?.();
    const isAnother = String(listing.id) !== String(this.workingCopyListing.id);
    const isOpen = isAnother ? this.sessions.begin() : this.sessions.follow();
    this.loads += 1;
    const load = this.loads;
    let loaded: ListingDocument;
    try {
      loaded = await this.getNextListingInfo(listing);
    } catch (failure) {
      if (isOpen()) onFailed?.(refusalOf(failure).error?.message);
      return;
    }
    if (!isOpen()) return;
    runInAction(() => {
      // An older answer never takes the place of a newer one.
      if (load < this.shownLoad) return;
      this.shownLoad = load;
      if (isAnother || replaceOriginal || isUnloaded(this.originalListing)) {
        this.originalListing = copyOf(loaded);
      }
      this.showListing(loaded);
      const floorPlans = (loaded.media?.propertyFloorplans ?? []).filter(isIdentified);
      this.selectedFloorPlans = new Map(floorPlans.map((plan) => [plan.id, plan]));
      this.originalSelectedFloorPlans = this.selectedFloorPlans;
    });
    if (isAnother) this.offerAddresses(loaded, isOpen);
    onLoaded?.(loaded);
  }

  /** Lets the agent choose among the addresses of the project, once they are known. */
  private async offerAddresses({ property }: ListingDocument, isOpen: () => boolean) {
    if (!property?.id) return;
    await this.locationScreen.fetchLocations(property.id);
    if (isOpen()) await this.locationScreen.showFields(this.listing, this.config);
  }

  /** What the agent has changed since the listing was last saved stays. */
  private showListing(loaded: ListingDocument) {
    const { id, statusCode, media } = loaded;
    const isChanged = this.hasUnsavedData && id === this.workingCopyListing.id;
    this.workingCopyListing = copyOf(
      isChanged ? { ...this.workingCopyListing, statusCode, media } : loaded,
    );
    this.updatePropertyUnit();
  }

  /** The unit has the tenure of its property. */
  updatePropertyUnit() {
    const { property, propertyUnit } = this.workingCopyListing;
    if (!property?.tenureCode) return;
    this.workingCopyListing.propertyUnit = { ...propertyUnit, tenureCode: property.tenureCode };
  }

  /** Creates the listing, or updates the one that is there, and loads it again. */
  async updateListingInfo(
    listing: ListingDocument,
    onSuccess?: () => void,
    onFailure?: OnFailure,
    replaceOriginal = false,
    keepLoader = false,
  ) {
    const isOpen = this.sessions.follow();
    const { isSaved, reason } = await this.keep(listing, replaceOriginal, keepLoader);
    if (!isOpen()) return;
    if (isSaved) onSuccess?.();
    else onFailure?.(reason);
  }

  /** Resolves when the service has the listing, or has refused it. */
  private async keep(
    listing: ListingDocument,
    replaceOriginal = false,
    keepLoader = false,
  ): Promise<SaveOutcome> {
    const isOpen = this.sessions.follow();
    if (!keepLoader) this.appStateStore.isLoading = true;
    completeListing(listing, this.authStore.data?.user);
    if (!isUnloaded(this.originalListing)) {
      const { media } = this.workingCopyListing;
      dropFloorPlans(listing, this.originalListing, media?.propertyFloorplans);
    }
    const outcome = await this.service.save(listing);
    if (outcome.isSaved && isOpen()) await this.readBack(listing, replaceOriginal);
    // Nobody is left who could end a loader that was to be kept.
    if (!keepLoader || !isOpen()) this.appStateStore.isLoading = false;
    return outcome;
  }

  /** The service may have put something in order. Where it can't be read, what was sent is what it has. */
  private readBack(listing: ListingDocument, replaceOriginal: boolean) {
    return this.fetchListingInfo(
      listing,
      undefined,
      () => {
        if (replaceOriginal) this.originalListing = copyOf(listing);
      },
      replaceOriginal,
    );
  }

  validateAll() {
    return steps.every((step) => this.getScreen(step).validateBeforeSave(this.listing));
  }

  validateCurrentScreen() {
    return this.currentScreen.validateBeforeSave(this.listing);
  }

  isSaving() {
    return this.saving?.() ?? false;
  }

  /**
   * Nobody is called back in an editor that has been left meanwhile. Then it resolves with how the save
   * ended, and with the way to try it again.
   */
  async saveListing(
    onSuccess?: () => void,
    onFailure?: OnFailure,
    onInvalid?: () => void,
    keepLoader = false,
  ): Promise<LateOutcome | undefined> {
    // A second press does not make a second listing.
    if (this.isSaving()) return undefined;
    const isValid =
      this.currentStep === Screen.UnitDetails ? this.validateCurrentScreen() : this.validateAll();
    if (!isValid) {
      onInvalid?.();
      return undefined;
    }
    const changed = steps.map(this.getScreen).filter(({ hasUnsavedData }) => hasUnsavedData);
    const mark = (hasUnsavedData: boolean) => {
      for (const screen of changed) screen.hasUnsavedData = hasUnsavedData;
    };
    mark(false);
    const isOpen = this.sessions.follow();
    this.saving = isOpen;
    const listing = this.workingCopyListing;
    const outcome = await this.keep(listing, true, keepLoader);
    if (!isOpen()) return { ...outcome, saveAgain: () => this.service.save(listing) };
    this.saving = undefined;
    if (outcome.isSaved) onSuccess?.();
    else {
      mark(true);
      onFailure?.(outcome.reason);
    }
    return undefined;
  }

  /** Puts a photo in the place of another. A suspended one does not stay the cover. */
  async exchangeMediaPosition(
    mediaId: number,
    replacingMediaId: number,
    onSuccess?: () => void,
    onFailure?: (failure: unknown) => void,
    attempt = 0,
  ): Promise<void> {
    const isOpen = this.sessions.follow();
    this.appStateStore.isLoading = true;
    try {
      await this.service.move(mediaId, replacingMediaId);
      const listing = await this.getNextListingInfo(this.workingCopyListing);
      const cover = listing.media?.cover;
      const substitute = findCoverPhoto(listing);
      if (
        attempt === 0 &&
        cover?.statusCode === MediaStatusCodes.Susp &&
        cover.id !== undefined &&
        substitute?.id !== undefined &&
        isOpen()
      ) {
        return await this.exchangeMediaPosition(cover.id, substitute.id, onSuccess, onFailure, 1);
      }
      if (isOpen()) {
        runInAction(() => this.showListing(listing));
        onSuccess?.();
      }
    } catch (failure) {
      if (isOpen()) onFailure?.(failure);
    }
    this.appStateStore.isLoading = false;
  }

  async setCoverPhoto(
    mediaId: number,
    listing?: ListingDocument,
    onSuccess?: () => void,
    onFailure?: (failure?: unknown) => void,
  ) {
    const isOpen = this.sessions.follow();
    const end = (report?: () => void) => {
      this.appStateStore.isLoading = false;
      if (isOpen()) report?.();
    };
    this.appStateStore.isLoading = true;
    try {
      await this.service.makeCover(mediaId);
    } catch (failure) {
      return end(() => onFailure?.(failure));
    }
    const tenureCode = this.workingCopyListing.property?.tenureCode;
    await this.fetchListingInfo(
      listing,
      (loaded) => {
        if (!tenureCode || loaded.property?.tenureCode === tenureCode) return end(onSuccess);
        // The service has lost it on the way.
        const restored = {
          ...copyOf(loaded),
          property: { ...loaded.property, tenureCode },
          propertyUnit: { ...loaded.propertyUnit, tenureCode },
        };
        this.updateListingInfo(
          restored,
          () => end(onSuccess),
          (message) => end(() => onFailure?.(message)),
        );
      },
      () => end(onFailure),
    );
    if (!isOpen()) end();
  }

  setSelectedFloorPlan(floorPlan: LibraryFloorPlan) {
    const selected = new Map(this.selectedFloorPlans);
    if (!selected.delete(floorPlan.id)) selected.set(floorPlan.id, floorPlan);
    this.selectedFloorPlans = selected;
  }

  resetToOriginalSelectedFloorPlans() {
    this.selectedFloorPlans = this.originalSelectedFloorPlans;
  }

  /** Takes a floor plan of the project off the listing. */
  deleteFloorplanLibraryPhoto({ id }: Pick<LibraryFloorPlan, 'id'>, onFailure?: OnFailure) {
    this.updateListingInfo(withoutFloorPlan(this.workingCopyListing, id), undefined, onFailure);
  }

  /** The editor closes. */
  async dismiss() {
    this.sessions.forget();
    this.originalListing = emptyListing();
    this.workingCopyListing = emptyListing();
    this.currentStep = Screen.Location;
    this.isHeaderShown = true;
    await Promise.all(steps.map((step) => this.getScreen(step).dismiss()));
  }

  /** Another agent may follow. */
  clear() {
    this.selectedFloorPlans = new Map();
    this.originalSelectedFloorPlans = new Map();
    this.isPostalCodeValid = false;
    this.summaryScreen.clear();
    this.mediaDetailScreen.cancelUploads();
    return this.dismiss();
  }
}

const isIdentified = (item: ListingMediaItem): item is LibraryFloorPlan => item.id !== undefined;
