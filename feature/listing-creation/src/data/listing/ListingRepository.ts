import { HttpFailure } from '@core/http';
import { injects } from '@core/injection';
import { sendUntilAnswered } from '@core/lifecycle';
import { ListingDao } from '@core/local-database';
import { ContentValidatorResource } from '@core/services/content-validator';
import { CeaApi } from '../agents/CeaApi';
import { ChatGptResource } from '../ai/ChatGptResource';
import { ListingMediaRepository } from '../media/ListingMediaRepository';
import { ListingPricingRepository } from '../pricing/ListingPricingRepository';
import { ListingPublishingRepository } from '../publishing/ListingPublishingRepository';
import { ListingListerRepository } from './ListingListerRepository';
import { ListingLocationRepository } from './ListingLocationRepository';
import { ListingSavingRepository } from './ListingSavingRepository';
import { ListingTypeRepository } from './ListingTypeRepository';
import { ListingUnitDetailsRepository } from './ListingUnitDetailsRepository';

type MediaId = number | string;

/** What the parts can do is done through the repository, under the same names. */
export interface ListingRepository
  extends Operations<ListingLocationRepository>,
    Operations<ListingTypeRepository>,
    Operations<ListingUnitDetailsRepository>,
    Omit<
      Operations<ListingMediaRepository>,
      'toggleProjectMedia' | 'updateMediaIncluded' | 'updateMediaExcluded'
    >,
    Operations<ListingPricingRepository>,
    Operations<ListingPublishingRepository>,
    Operations<ListingListerRepository>,
    Operations<ListingSavingRepository> {}

/**
 * The way to the listing that is created or edited: its draft on the phone, and the services that
 * know of it. A draft has an id of its own, a text; once it is saved, its `listingId` is the one on
 * the service.
 */
export class ListingRepository {
  constructor(
    private readonly dao: ListingDao,
    private readonly ceaApi: CeaApi,
    private readonly chatGptApi: ChatGptResource,
    private readonly contentValidatorApi: ContentValidatorResource,
    locationRepo: ListingLocationRepository,
    typeRepo: ListingTypeRepository,
    unitDetailsRepo: ListingUnitDetailsRepository,
    private readonly mediaRepo: ListingMediaRepository,
    pricingRepo: ListingPricingRepository,
    publishingRepo: ListingPublishingRepository,
    private readonly listerRepo: ListingListerRepository,
    private readonly savingRepo: ListingSavingRepository,
  ) {
    handOn(this, locationRepo, typeRepo, unitDetailsRepo, mediaRepo);
    handOn(this, pricingRepo, publishingRepo, listerRepo, savingRepo);
  }

  get(draftId: string) {
    return this.dao.get(draftId);
  }

  /** The fields of a listing in this market. */
  getListingConfig() {
    return this.dao.getConfig();
  }

  /** The draft now and after every change. */
  observeListing(draftId: string) {
    return this.dao.observe(draftId);
  }

  async toggleProjectMedia(
    draftId: string,
    listingId: number,
    mediaId: MediaId,
    isExcluding: boolean,
    useIncluded?: boolean,
  ) {
    const toggle = (isOut: boolean) =>
      this.mediaRepo.toggleProjectMedia(draftId, listingId, mediaId, isOut, useIncluded);
    await toggle(isExcluding);
    await this.tellOfProjectMedia(draftId, listingId, () => toggle(!isExcluding));
  }

  async updateMediaIncluded(draftId: string, listingId: number, mediaIds: MediaId[]) {
    const { mediaIncluded } = await this.dao.get(draftId);
    const include = (ids: MediaId[] | null) => this.mediaRepo.updateMediaIncluded(draftId, ids);
    await include(mediaIds);
    await this.tellOfProjectMedia(draftId, listingId, () => include(mediaIncluded));
  }

  async updateMediaExcluded(draftId: string, listingId: number, mediaIds: MediaId[]) {
    const { mediaExcluded } = await this.dao.get(draftId);
    const exclude = (ids: MediaId[] | null) => this.mediaRepo.updateMediaExcluded(draftId, ids);
    await exclude(mediaIds);
    await this.tellOfProjectMedia(draftId, listingId, () => exclude(mediaExcluded));
  }

  /**
   * Which media of its project a listing shows is for the service to know, too. What it does not take
   * is undone, so that the draft shows what buyers see.
   */
  private async tellOfProjectMedia(
    draftId: string,
    listingId: number,
    undo: () => Promise<unknown>,
  ) {
    try {
      await sendUntilAnswered(() => this.savingRepo.updateProjectMedia(draftId, listingId));
    } catch (failure) {
      await undo();
      throw failure;
    }
  }

  async checkRacistWord(_kind: 'headline' | 'description', text: string) {
    return (await this.contentValidatorApi.checkRacistWords(text)).contain;
  }

  /** Looks the lister's licence up in the agent registry, and takes the name from there. */
  async verifyLister(draftId: string, userId: number | string) {
    const { listerLicense } = await this.dao.get(draftId);
    if (!listerLicense) return;
    const agent = await this.ceaApi.verifyAgent(userId, listerLicense).catch((failure) => {
      if (failure instanceof HttpFailure && failure.response.status === 404) return undefined;
      throw failure;
    });
    await this.listerRepo.updateVerifiedLister(draftId, listerLicense, agent?.name);
  }

  async getAttemptDetail(draftId: string, agentId: number) {
    const { remainingAttempts, totalAttempts } = await this.chatGptApi.getAttemptDetail(agentId);
    await this.dao.upsertListing(draftId, (draft) => {
      Object.assign(draft, { remainingAttempts, totalAttempts });
    });
  }
}
injects(
  ListingRepository,
  [
    ListingDao,
    CeaApi,
    ChatGptResource,
    ContentValidatorResource,
    ListingLocationRepository,
    ListingTypeRepository,
    ListingUnitDetailsRepository,
    ListingMediaRepository,
    ListingPricingRepository,
    ListingPublishingRepository,
    ListingListerRepository,
    ListingSavingRepository,
  ],
  'Singleton',
);

/** The public members of a class. */
type Operations<T> = Pick<T, keyof T>;

/** Lets an object do what its parts can do, under the same names. What it can do itself stays. */
function handOn(whole: object, ...parts: object[]) {
  for (const part of parts) {
    const own: Record<string, unknown> = part as never;
    const names = [
      ...Object.keys(part),
      ...Object.getOwnPropertyNames(Object.getPrototypeOf(part)),
    ];
    for (const name of names) {
      if (name in whole || typeof own[name] !== 'function') continue;
      Object.defineProperty(whole, name, { value: (own[name] as () => unknown).bind(part) });
    }
  }
}
