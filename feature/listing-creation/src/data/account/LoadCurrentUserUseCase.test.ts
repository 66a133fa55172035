import { ConnectionFailure } from '@core/http';
import { NonPersistentDatabase, UserDao, type UserEntity } from '@core/local-database';
import { failure, type Result } from '@core/result';
import { AuthTokenRecord } from '@core/storage';
import { defaultStore } from '@platform/storage';
import { waitFor } from '@testing-library/react-native';
import type { Subscription } from 'rxjs';
import type { UserProfile, UsersApi } from '../listings-wrapper/UsersApi';
import { AccountRepository } from './AccountRepository';
import { CurrentUserIdRecord } from './CurrentUserIdRecord';
import { LoadCurrentUserUseCase } from './LoadCurrentUserUseCase';

const profileOf = (id: number): UserProfile => ({
  id,
  trackingId: `u${id}`,
  account: { type: 'CORPORATE' },
  permissions: { listing: { canEdit: true, permission: { categoryType: ['R', 'C'] } } },
  externalAttributes: [],
});
const getProfile = jest.fn<Promise<UserProfile>, []>();
const record = new AuthTokenRecord(defaultStore());
const login = (claims: object) =>
  record.set({ accessToken: `.${btoa(JSON.stringify(claims))}.`, refreshToken: 'r' });

let dao: UserDao;
let results: Result<UserEntity | undefined>[];
let subscription: Subscription;

function follow(buildProfile: 'sg' | 'orl' = 'sg') {
  dao = new UserDao(new NonPersistentDatabase('app'));
  const account = new AccountRepository(
    dao,
    { getProfile } as unknown as UsersApi,
    new CurrentUserIdRecord(record),
    buildProfile,
  );
  results = [];
  subscription = new LoadCurrentUserUseCase(account).invoke().subscribe((it) => results.push(it));
}
const shown = (...wanted: unknown[]) =>
  waitFor(() =>
    expect(results.map((it) => (it.status === 'success' ? it.data?.id : it))).toEqual(wanted),
  );

beforeEach(() => {
  getProfile.mockReset();
  record.delete();
});
afterEach(() => subscription.unsubscribe());

test('the profile is fetched once for each agent who signs in, and followed', async () => {
  follow();
  await shown(undefined);
  expect(getProfile).not.toHaveBeenCalled();

  getProfile.mockResolvedValue(profileOf(123));
  login({ agentId: 123, userId: 456 });
  await shown(undefined, '123');
  login({ agentId: 123, isRefreshed: true });
  await dao.upsert('123', (user) => {
    user.packageInfoCode = 'GOLD';
  });
  await shown(undefined, '123', '123');
  expect(getProfile).toHaveBeenCalledTimes(1);
  expect(results.at(-1)).toMatchObject({
    data: { umstid: 'u123', listingPermissionCategoryType: 'R,C', packageInfoCode: 'GOLD' },
  });

  getProfile.mockResolvedValue(profileOf(7));
  login({ agentId: null, userId: 456 });
  await shown(undefined, '123', '123', '7');
  record.delete();
  await shown(undefined, '123', '123', '7', undefined);
});

test('a row that is removed is fetched again', async () => {
  getProfile.mockResolvedValue(profileOf(123));
  login({ agentId: 123 });
  follow();
  await shown('123');

  await dao.delete('123');

  await shown('123', '123');
});

test('a profile that cannot be had is a failure, on the second brand also without a login', async () => {
  const lost = new ConnectionFailure();
  getProfile.mockRejectedValue(lost);

  follow('orl');

  await shown(failure(lost));
});
