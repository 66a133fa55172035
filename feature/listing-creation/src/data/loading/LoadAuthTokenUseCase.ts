import type { Tokens } from '@core/http';
import { injects } from '@core/injection';
import { success } from '@core/result';
import { AuthTokenRecord } from '@core/storage';
import { ObservableUseCase } from '@core/usecase';
import { map } from 'rxjs';

export class LoadAuthTokenUseCase extends ObservableUseCase<[], Tokens | undefined> {
  constructor(private readonly tokens: AuthTokenRecord) {
    super();
  }

  execute() {
    return this.tokens.observe().pipe(map(success));
  }

  onException() {}
}
injects(LoadAuthTokenUseCase, [AuthTokenRecord]);
