import { regions } from '../../areas/regions';
import { LevelCode } from './LevelCode';

/** The areas to choose from whose codes are the same everywhere. The service lists the HDB estates. */
export const locationListConfig = {
  values: { [LevelCode.Regions]: regions.map(({ code, name }) => ({ id: code, name })) },
};
