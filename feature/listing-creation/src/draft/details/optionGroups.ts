import type { ReferenceDataEntity } from '@core/local-database';
import {
  AirconOutline,
  AsteriskPlaceholderOutline,
  BatteryLoadingPowerOutline,
  BuildingOutline,
  ClockOutline,
  GlobeOutline,
  ItSupportAgentOutline,
  KitchenOutline,
  MeetingRoomOutline,
  NotificationBellActivityOutline,
  ParkingOutline,
  type TesselIcon,
} from '@tessel/icons';
import { FACILITY_ICONS_MAP } from '../../base/FACILITY_ICONS_MAP';
import { getFieldOptions } from '../state/referencesOf';
import { codesOf } from './codesOf';

type Entries = readonly ReferenceDataEntity[];
type Option = ReturnType<typeof optionOf>;
type Group = ReturnType<typeof groupsOf>[number];

const optionOf = ({ code, description }: ReferenceDataEntity) => ({
  code,
  description,
  icon: featuresIcons[code] ?? AsteriskPlaceholderOutline,
});
const byDescription = (one: Option, other: Option) =>
  one.description.localeCompare(other.description);

/** The groups of one list, each with the entries of another that belong to it. */
export const groupsOf = (groupType: string, type: string, entries: Entries) =>
  getFieldOptions(groupType, entries).map((group) => ({
    title: group.description,
    details: getFieldOptions(type, entries)
      .filter(({ parentCode }) => parentCode === group.code)
      .map(optionOf)
      .sort(byDescription),
  }));

/**
 * The options that the step shows for picking: those that the agent asked for, or else the usual
 * ones, and whatever is chosen.
 */
export function visibleOptions(
  groups: Group[],
  { asked, usual, chosen }: { asked?: string | null; usual: string[]; chosen?: string | null },
) {
  const codes = [...(asked == null ? usual : codesOf(asked)), ...codesOf(chosen)];
  const options = groups.flatMap(({ details }) => details);
  return [...new Set(codes)]
    .flatMap((code) => options.find((option) => option.code === code) ?? [])
    .sort(byDescription);
}

/** The icons of unit features and furnishing details, by their codes. */
const featuresIcons: Partial<Record<string, TesselIcon>> = {
  ...FACILITY_ICONS_MAP,
  '24HR': ClockOutline,
  AIRC: AirconOutline,
  BGEN: BatteryLoadingPowerOutline,
  CARP: ParkingOutline,
  CCAR: AirconOutline,
  COOK: KitchenOutline,
  DPOW: BatteryLoadingPowerOutline,
  HFLO: BuildingOutline,
  INT: GlobeOutline,
  ITSUP: ItSupportAgentOutline,
  MEET: MeetingRoomOutline,
  MTRM: MeetingRoomOutline,
  PNTRY: KitchenOutline,
  SMALM: NotificationBellActivityOutline,
};
