import { ofMarket } from '@vd/base/constants/markets';
import { ReferenceData } from '@vd/domain/reference-data/ReferenceData';
import { referenceDataUpdaterOf } from '@vd/domain/reference-data/referenceDataUpdaterOf';
import { useStore } from '@vd/domain/useStore';
import type { Option } from '@vd/kit/selection-list/options';
import { useState } from 'react';
import type { ClonedProfileManager } from './ClonedProfileManager';

/** Singapore is a region of its own. */
export const hasRegions = ofMarket({ sg: false, my: true, th: true });

/** The agencies and regions that an agent can choose for the profile. */
export function useCompanyChoices(copy: ClonedProfileManager, reportFailure: () => void) {
  const store = useStore();
  const { agency, appState } = store;
  const [known, setKnown] = useState<readonly Option[]>([]);
  const { code, description } = copy.contact.region ?? {};

  return {
    agencies: () =>
      new Promise<readonly Option[] | undefined>((resolve) =>
        agency.getchAgencyList(
          () =>
            resolve(agency.agencies.map(({ id, name }) => ({ code: `${id}`, description: name }))),
          () => {
            reportFailure();
            resolve(undefined);
          },
        ),
      ),
    chooseAgency(id: string) {
      const chosen = agency.agencies.find((one) => `${one.id}` === id);
      if (chosen) copy.updateAgency(chosen);
    },
    async regions() {
      await referenceDataUpdaterOf(store).updateReferenceDataIfNeeded();
      try {
        const regions = await new ReferenceData(appState).getRegions();
        setKnown(regions);
        return regions;
      } catch {
        reportFailure(); // the phone keeps none, and they could not be had
        return undefined;
      }
    },
    regionName: description || known.find((region) => region.code === code)?.description || code,
  };
}
