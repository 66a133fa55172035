import { type BuildProfileId, buildProfileId } from '@core/env';
import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { of } from 'rxjs';

export class LoadBuildProfileUseCase extends ObservableUseCase<[], BuildProfileId> {
  constructor(private readonly buildProfile: BuildProfileId) {
    super();
  }

  execute() {
    return of(success(this.buildProfile));
  }

  onException() {}
}
injects(LoadBuildProfileUseCase, [buildProfileId]);
