/*
 * Sends the request through the repository and turns the call into a stream: Loading at once, then
 * the reply wrapped by success. An error of the call passes through as the stream's error.
 */
import { injects } from '@core/injection';
import { Loading, success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { from, map, startWith } from 'rxjs';
import { LocationRepository } from '../../../data/places/LocationRepository';

/** Tells the operator that a place or an address is wrong. */
export class SubmitBuildingRequestUseCase extends ObservableUseCase<[request: object]> {
  constructor(private readonly places: LocationRepository) {
    super();
  }

  execute(request: object) {
    return from(this.places.submitBuildingRequest(request)).pipe(map(success), startWith(Loading));
  }

  onException() {}
}
injects(SubmitBuildingRequestUseCase, [LocationRepository]);
