import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map } from 'rxjs';
import {
  type LocationGroupFilter,
  LocationLevel,
  type LocationPage,
  LocationRepository,
} from '../../../data/places/LocationRepository';

interface Request {
  /** The place in which they lie; none for all places of the level. */
  parentId?: string;
  locationGroupFilter?: LocationGroupFilter;
}

function loaderOf(level: LocationLevel) {
  class LoadPlacesUseCase extends ObservableUseCase<[Request], LocationPage> {
    constructor(private readonly places: LocationRepository) {
      super();
    }

    execute({ parentId, locationGroupFilter }: Request) {
      const page = this.places.getLocationData(level, parentId, locationGroupFilter);
      return from(page).pipe(map(success));
    }

    onException() {}
  }
  injects(LoadPlacesUseCase, [LocationRepository]);
  return LoadPlacesUseCase;
}

export const LoadStatesUseCase = loaderOf(LocationLevel.State);
export const LoadDistrictsUseCase = loaderOf(LocationLevel.District);
export const LoadCitiesUseCase = loaderOf(LocationLevel.City);
export const LoadTownshipsUseCase = loaderOf(LocationLevel.Township);
