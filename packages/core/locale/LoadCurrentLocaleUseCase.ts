import { CurrentLocaleRecord } from '@core/i18n';
import { injects } from '@core/injection';
import { success } from '@core/result';
import { ObservableUseCase } from '@core/usecase';
import { map } from 'rxjs';

/** The language of the app, now and after every change. */
export class LoadCurrentLocaleUseCase extends ObservableUseCase<[], string> {
  constructor(private readonly locale: CurrentLocaleRecord) {
    super();
  }

  execute() {
    return this.locale.observe().pipe(map(success));
  }

  onException() {}
}
injects(LoadCurrentLocaleUseCase, [CurrentLocaleRecord]);
