import { Config } from '@core/env';
import { ListingStatusCodes, ListingTypeCodes } from '@vd/shell/constants/listingCodes';
import { NO_INTERNET_ERROR } from '@vd/shell/constants/requests';
import { agentInsightsUrl, ruleBasedSearchUrl } from '@vd/shell/endpoints';
import { useStore } from '@vd/shell/hooks/useStore';
import { crashReporter } from '@vd/shell/logging';
import { NetworkService } from '@vd/shell/network';
import { useEffect, useEffectEvent, useState } from 'react';
import { useUnitDetails } from '../details';
import { ResolutionLevels } from '../store/presentation';
import { PropertyTypeGroup } from '../store/projectCodes';
import { unitInsightsDataOf } from '../store/UnitInsightsData';
import { type FoundListing, mapToPropertyListings } from './mapToPropertyListings';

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

    const projectId = store.projectDetails?.property_id;
    store.setSimilarListings([], ResolutionLevels.ProjectId, 0);
    if (!projectId) return;
    setState({ ...idle, loading: true });
    fetchListings(projectId).catch((failure) => {
      if (NetworkService.isCancel(failure)) return;
      if (failure !== NO_INTERNET_ERROR) crashReporter.captureException(failure);
      const error = failure instanceof Error ? failure : new Error(String(failure));
      if (isWanted) setState({ ...idle, error });
    });
    return () => {
      isWanted = false;
    };
  }, [store]);

  return state;
}
