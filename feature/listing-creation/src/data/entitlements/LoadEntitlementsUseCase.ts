import { injects } from '@core/injection';
import type { EntitlementEntity } from '@core/local-database';
import { success } from '@core/result';
import { ObservableUseCase, type ReportException } from '@core/usecase';
import { map } from 'rxjs';
import { EntitlementRepository } from './EntitlementRepository';

export class LoadEntitlementsUseCase extends ObservableUseCase<
  [flags?: { nkvPackageAppEnabled?: boolean }],
  EntitlementEntity | undefined
> {
  constructor(private readonly entitlements: EntitlementRepository) {
    super();
  }

  execute(flags?: { nkvPackageAppEnabled?: boolean }) {
    return this.entitlements.observe(flags).pipe(map(success));
  }

  onException(exception: unknown, report: ReportException) {
    report(exception);
  }
}
injects(LoadEntitlementsUseCase, [EntitlementRepository]);
