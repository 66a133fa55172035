import type { AgentProfileEntity } from '@core/local-database';
import { PinLocationOutline } from '@tessel/icons';
import { regionsByCode } from '../../areas/regions';
import type { IconLabelItem } from '../../kit/multi-select';
import { LevelCode } from './LevelCode';
import { locationListConfig } from './locationListConfig';

type Areas = NonNullable<AgentProfileEntity['operatesIn']>;

/** Areas by their codes. One that is not known by now is left out. */
const itemsOf = (
  areas: { code: string }[] | null | undefined,
  nameOf: (code: string) => string | undefined,
) =>
  (areas ?? []).flatMap(({ code }): IconLabelItem[] => {
    const label = nameOf(code);
    return label ? [{ label, icon: PinLocationOutline }] : [];
  });

export const normalizeRegions = (regions: Areas['regions']) =>
  itemsOf(regions, (code) => regionsByCode[code]?.name);

const estates = locationListConfig.values[LevelCode.HdbEstates];
export const normalizeHdbEstates = (hdbEstates: Areas['hdbEstates']) =>
  itemsOf(hdbEstates, (code) => estates.find(({ id }) => id === code)?.name);
