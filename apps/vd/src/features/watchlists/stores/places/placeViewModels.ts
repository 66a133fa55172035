import { marketplaceBffApiUrl } from '@vd/base/endpoints/urls';
import { NetworkService } from '@vd/base/network/NetworkService';
import { featureStore } from '@vd/domain/featureStore';
import { referenceDataOf } from '../../criteria/referenceDataOf';
import {
  ALL_AREAS_DESCRIPTION,
  ALL_DISTRICTS_DESCRIPTION,
  ALL_HDB_ESTATES_DESCRIPTION,
} from '../../criteria/selectAllLabels';
import { MultiselectViewModel } from './MultiselectViewModel';

interface AreaReply {
  data: { results: { areaId: string | number; name: string }[] };
}

export const searchByDistrictViewModelOf = featureStore(
  (app) =>
    new MultiselectViewModel(ALL_DISTRICTS_DESCRIPTION, () => referenceDataOf(app).getDistricts()),
);

export const searchByHDBEstatesViewModelOf = featureStore(
  (app) =>
    new MultiselectViewModel(ALL_HDB_ESTATES_DESCRIPTION, () => referenceDataOf(app).getEstates()),
);

export const searchByAreaViewModelOf = featureStore(
  ({ appState: { locale } }) =>
    new MultiselectViewModel(ALL_AREAS_DESCRIPTION, async () => {
      const { data } = await NetworkService.get<AreaReply>(
        `/bff/agent/geo/neighborhood/list?locale=${locale}`,
        {},
        {},
        marketplaceBffApiUrl(locale),
        '',
      );
      return data.results
        .map(({ areaId, name }) => ({ code: `${areaId}`, description: name }))
        .sort((one, other) => one.description.localeCompare(other.description));
    }),
);
