import { segmentClient } from '@core/analytics';
import type { UserEntity } from '@core/local-database';
import { failure, type Result, success } from '@core/result';
import { AuthTokenRecord } from '@core/storage';
import type { LoadCurrentUserUseCase } from '@feature/listing-creation/src/data/account/LoadCurrentUserUseCase';
import { defaultStore } from '@platform/storage';
import { concat, defer, NEVER, type Observable, of } from 'rxjs';
import { AnalyticsInitializer } from './AnalyticsInitializer';

test('who signs in is identified, also after nobody could be found', async () => {
  jest.useFakeTimers();
  const identify = jest.spyOn(segmentClient, 'identify');
  const tokens = new AuthTokenRecord(defaultStore());
  const user = { id: '', umstid: 'u7' } as UserEntity;
  const invoke = (): Observable<Result<UserEntity>> =>
    defer(() => (tokens.exist() ? concat(of(success(user)), NEVER) : of(failure(new Error()))));
  const useCase = { invoke } as unknown as LoadCurrentUserUseCase;

  await new AnalyticsInitializer(useCase, 'orl', tokens).initialize();
  jest.runAllTimers();
  expect(identify).not.toHaveBeenCalled();

  tokens.set({ accessToken: 'a', refreshToken: 'r' });
  expect(identify.mock.calls).toEqual([['u7', { region: 'orlenta', umstId: 'u7' }]]);
});
