import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { from, map } from 'rxjs';
import { type UserProfile, UsersApi } from '../listings-wrapper/UsersApi';

export class LoadAccountManagerUseCase extends ObservableUseCase<
  [],
  UserProfile['accountManager']
> {
  constructor(private readonly users: UsersApi) {
    super();
  }

  execute() {
    return from(this.users.getProfile()).pipe(map(({ accountManager }) => success(accountManager)));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception);
  }
}
injects(LoadAccountManagerUseCase, [UsersApi]);
