import { useAtomValue, useSetAtom } from 'jotai';
import { getPresetDates } from '../dates';
import { Screen, useOpenScreen } from '../Screen';
import type { MarketShareProject } from '../services';
import { openProjectActionAtom, projectFiltersAtom } from '../state';
import { DateRangePreset, TRNX_MIN_SEARCH_DATE } from '../vocabulary';

/** Leads to the sales of a project, narrowed as the list was. */
export function useOpenProject() {
  const openScreen = useOpenScreen();
  const openProject = useSetAtom(openProjectActionAtom);
  const { contractDateFrom, contractDateTo, ...filters } = useAtomValue(projectFiltersAtom);

  return ({ project, city, state, landedType, propertyType, cropType }: MarketShareProject) => {
    // All that the list can show is five years; of one project there is more.
    const [from, to] = getPresetDates(DateRangePreset.AllTime);
    const isAllTime = contractDateFrom === from && contractDateTo === to;
    openProject(
      {
        landedType,
        projectName: project,
        city,
        state,
        propertyType: propertyType ?? undefined,
        cropType: cropType ?? undefined,
        ...filters,
      },
      {
        contractDateFrom: isAllTime ? TRNX_MIN_SEARCH_DATE : contractDateFrom,
        contractDateTo,
      },
    );
    openScreen(Screen.Transactions);
  };
}
