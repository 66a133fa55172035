import type { TesselIcon } from '@tessel/icons';

/** One entry of a list to choose from. */
export interface MultiSelectItem {
  id: string;
  /** Stands for the entry in a selection. */
  value: string;
  name: string;
  icon?: TesselIcon;
}
