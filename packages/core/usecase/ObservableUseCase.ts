import { CloudflareFailure, ConnectionFailure, UnauthorizedFailure } from '@core/http';
import { failure, type Result } from '@core/result';
import { catchError, defer, type Observable, of } from 'rxjs';
import { type ReportException, reporterException } from './reporterException';

const quietFailures = [ConnectionFailure, CloudflareFailure, UnauthorizedFailure];

/** What the app can do for a feature. An error never leaves it: it becomes its last result. */
export abstract class ObservableUseCase<Parameters extends unknown[] = [], T = unknown> {
  invoke(...parameters: Parameters): Observable<Result<T>> {
    return defer(() => this.execute(...parameters)).pipe(
      catchError((exception: unknown) => {
        if (!quietFailures.some((quiet) => exception instanceof quiet)) {
          this.onException(exception, reporterException, ...parameters);
        }
        return of(failure(exception));
      }),
    );
  }

  abstract execute(...parameters: Parameters): Observable<Result<T>>;

  /** Decides whether an unexpected error is reported, and with what. */
  abstract onException(
    exception: unknown,
    report: ReportException,
    ...parameters: Parameters
  ): void;
}
