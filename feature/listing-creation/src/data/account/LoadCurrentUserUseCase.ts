import { injects } from '@core/injection';
import type { UserEntity } from '@core/local-database';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { map } from 'rxjs';
import { AccountRepository } from './AccountRepository';

export class LoadCurrentUserUseCase extends ObservableUseCase<[], UserEntity | undefined> {
  constructor(private readonly account: AccountRepository) {
    super();
  }

  execute() {
    return this.account.observeCurrentUser().pipe(map(success));
  }

  onException() {}
}
injects(LoadCurrentUserUseCase, [AccountRepository]);
