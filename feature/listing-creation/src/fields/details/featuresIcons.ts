import {
  AirconOutline,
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
import { FACILITY_ICONS_MAP } from '../../core/FACILITY_ICONS_MAP';

/** The icons of unit features and furnishing details, by their codes. */
export const featuresIcons: Partial<Record<string, TesselIcon>> = {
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
