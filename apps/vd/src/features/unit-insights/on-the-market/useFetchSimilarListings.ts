import { Config } from '@core/env';
import { crashReporter } from '@platform/crash-reports';
import { ListingStatusCodes, ListingTypeCodes } from '@vd/base/constants/listingCodes';
import { NO_INTERNET_ERROR } from '@vd/base/constants/requests';
import { agentInsightsUrl, ruleBasedSearchUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { useStore } from '@vd/domain/useStore';
import { useEffect, useEffectEvent, useState } from 'react';
import { useUnitDetails } from '../details/useUnitDetails';
import { ResolutionLevels } from '../store/presentation';
import { PropertyTypeGroup } from '../store/projectCodes';
import type { PropertyListing } from '../store/records';
import { unitInsightsDataOf } from '../store/UnitInsightsData';

const SIMILAR_LISTINGS_ENDPOINT = '/listing-insights/find-similar-listings';
const SEARCH_ENDPOINT = '/search';
/** How old a listing may be, in days. */
const dateRange = 60;

interface Alike {
  similarListingIds?: (number | string)[];
  level?: ResolutionLevels;
  similarListingCount?: number;
}

const searchFor = async (listingId: (number | string)[]) => {
  const data = {
    searchParams: {
      statusCode: ListingStatusCodes.Active,
      listingType: ListingTypeCodes.Sale,
      region: Config.COUNTRY,
      listingId,
    },
    products: ['ORGANIC_LISTING'],
  };
  const headers = { 'Content-Type': 'application/json' };
  const { listings } = await NetworkService.post<{ listings?: FoundListing[] }>(
    SEARCH_ENDPOINT,
    { data },
    { headers },
    ruleBasedSearchUrl(),
    'v2',
  );
  return mapToPropertyListings(listings);
};

const idle = { loading: false, error: null as Error | null, success: false, hasData: false };

/** Finds what is for sale like the unit, once. For observing components. */
export function useFetchSimilarListings() {
  const store = unitInsightsDataOf(useStore());
  const unit = useUnitDetails();
  const [state, setState] = useState(idle);

  const findAlike = useEffectEvent((projectId: number | string) => {
    const { projectDetails, haldenData } = store;
    const area = haldenData?.salesTransactionsSG?.edges?.[0]?.node.areaSqft ?? 0;
    const isLanded = unit.propertyTypeGroup === PropertyTypeGroup.L;
    const data = {
      transactionType: 'SALE',
      propertyTypeCode: unit.propertyTypeCode ?? unit.propertyTypeEnum,
      latitude: unit.location?.lat ?? 0,
      longitude: unit.location?.lon ?? 0,
      ...(unit.bedrooms && { bedrooms: Number(unit.bedrooms) }),
      propertyTypeGroup: unit.propertyTypeGroup,
      projectId,
      dateRange,
      tenureType: unit.tenureType,
      country: Config.COUNTRY,
      [isLanded ? 'landArea' : 'floorArea']: area,
      propertyTopYear: projectDetails?.timeline?.completion_date?.year ?? 0,
    };
    return NetworkService.get<Alike | undefined>(
      SIMILAR_LISTINGS_ENDPOINT,
      { data },
      {},
      agentInsightsUrl(),
      '',
    );
  });

  useEffect(() => {
    let isWanted = true;
    const show = (alike: Alike | undefined, listings: ReturnType<typeof mapToPropertyListings>) => {
      if (!isWanted) return;
      const count = listings.length && (alike?.similarListingCount ?? 0);
      store.setSimilarListings(listings, alike?.level ?? ResolutionLevels.ProjectId, count);
      setState({ ...idle, success: true, hasData: listings.length > 0 });
    };
    const fetchListings = async (projectId: number | string) => {
      const alike = await findAlike(projectId);
      const ids = alike?.similarListingIds ?? [];
      show(alike, ids.length > 0 ? await searchFor(ids) : []);
    };

    const showNone = () => store.setSimilarListings([], ResolutionLevels.ProjectId, 0);
    const projectId = store.projectDetails?.property_id;
    if (!projectId) return showNone();
    setState({ ...idle, loading: true });
    fetchListings(projectId).catch((failure) => {
      if (NetworkService.isCancel(failure)) return;
      if (failure !== NO_INTERNET_ERROR) crashReporter.captureException(failure);
      const error = failure instanceof Error ? failure : new Error(String(failure));
      if (!isWanted) return;
      showNone();
      setState({ ...idle, error });
    });
    return () => {
      isWanted = false;
    };
  }, [store]);

  return state;
}

/** A listing as the search knows it. */
interface FoundListing {
  id?: number | string;
  localizedTitle?: string;
  address?: string;
  locationByLocale?: { en?: { fullAddress?: string } };
  sizes?: { bedrooms?: { value?: number }; bathrooms?: { value?: number } };
  bedrooms?: number;
  bathrooms?: number;
  propertyTypes?: string[];
  property?: { id?: number | string; typeText?: string };
  price?: { pretty?: string };
  media?: { cover?: { V550?: string } };
  urls?: { listing?: { mobile?: string } };
  type?: string;
  propertyId?: number | string;
}

const mapToPropertyListings = (found: readonly FoundListing[] = []): PropertyListing[] =>
  found.map((listing) => ({
    id: listing.id,
    title: listing.localizedTitle ?? '',
    address: listing.address ?? listing.locationByLocale?.en?.fullAddress ?? '',
    bedrooms: listing.sizes?.bedrooms?.value ?? listing.bedrooms ?? 0,
    bathrooms: listing.sizes?.bathrooms?.value ?? listing.bathrooms ?? 0,
    propertyTypes:
      listing.propertyTypes ?? [listing.property?.typeText ?? ''].filter((type) => type),
    price: listing.price?.pretty ?? '',
    imageUrl: listing.media?.cover?.V550 ?? '',
    unitUrl: listing.urls?.listing?.mobile ?? '',
    type: listing.type ?? '',
    propertyId: listing.propertyId ?? listing.property?.id ?? '',
  }));
