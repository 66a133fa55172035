import { deviceStorage } from '@platform/storage';
import type { AppStore } from '@vd/domain/AppStore';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import dayjs from 'dayjs';
import { adWalletOf, getPurschaseBalance } from './wallets';

let store: AppStore;

beforeEach(async () => {
  store = await launchWithAgent();
});

const purchase = (balance: number, date: string) => ({
  purchaseId: balance,
  balance,
  expiryDate: { date },
});
const [may10, may5, june7] = [
  purchase(10, '2024-05-01'),
  purchase(5, '2024-05-01'),
  purchase(7, '2024-06-01'),
];

test.each([
  [[may10, may5, june7], 15],
  [[june7, may10, may5], 7],
  [[], 0],
  [[may10, { purchaseId: 3, balance: 3 }], 0],
  [undefined, 0],
])('what runs out together with the first of %j adds up to %i', (purchases, sum) => {
  expect(getPurschaseBalance(purchases)).toBe(sum);
});

test.each([
  [0, '00:00:00'],
  [1, '00:00:00'],
  [12, '23:59:59'],
])('ad credits that run out in %i days, at %s, say so', (days, time) => {
  const date = `${dayjs().add(days, 'day').format('YYYY-MM-DD')} ${time}`;

  expect(adWalletOf({ expiringPurchases: [purchase(3, date)] })).toMatchObject({
    amount: 0,
    nearestExpiringPackage: { creditsLeft: 3, daysLeft: days, notificationPeriod: days },
  });
});

test('both wallets change, or none', async () => {
  sandbox.faults.order({ request: 'getCrestCreditBalance', status: 500 });
  await store.balanceCredit.fetchCreditInfo();
  expect(store.balanceCredit).toMatchObject({ ad: undefined, crest: undefined });
  expect(store.balanceCredit.creditsInfoFetchInfo).toMatchObject({
    isLoading: false,
    error: { response: { status: 500 } },
  });

  await store.balanceCredit.fetchCreditInfo();
  expect(store.balanceCredit).toMatchObject({
    ad: { amount: 120, nearestExpiringPackage: { creditsLeft: 120 } },
    crest: { amount: 40, isExpiring: true, nearestExpiringPackage: { daysLeft: 12 } },
  });
});

test('the wallet follows what is spent also where only the balance is read again', async () => {
  await store.balanceCredit.fetchCreditInfo();
  sandbox.faults.order({ request: 'getAvailableCredit', status: 200, body: { balanceCredit: 90 } });

  await store.balanceCredit.getAvailableCredit();

  expect(store.balanceCredit.ad).toMatchObject({
    amount: 90,
    nearestExpiringPackage: { creditsLeft: 120 },
  });
});

test('credits that were bought elsewhere can be spent as soon as the wallet shows them', async () => {
  await store.balanceCredit.getAvailableCredit();
  const body = { totalCredits: 620 };
  sandbox.faults.order({ request: 'agent/credit-info', status: 200, body });

  await store.balanceCredit.fetchCreditInfo();

  expect(store.balanceCredit.data).toBe(620);
});

test('a wallet that was asked for before a purchase does not bring back what was spent', async () => {
  const body = { totalCredits: '100', expiringPurchases: [{ purchaseId: 3, balance: '100' }] };
  sandbox.faults.order({ request: 'agent/credit-info', status: 200, body, hold: true });
  const older = store.balanceCredit.fetchCreditInfo();
  await sandbox.faults.whenHeld();
  sandbox.faults.order({ request: 'getAvailableCredit', status: 200, body: { balanceCredit: 10 } });
  await store.balanceCredit.getAvailableCredit();
  sandbox.faults.release();
  await older;

  expect(store.balanceCredit).toMatchObject({ data: 10, ad: { amount: 10 } });
});

test('an agent whose credits do not run out has them all the same', async () => {
  const body = { totalCredits: 30, isCreditsExpiring: false, expiringPurchases: null };
  sandbox.faults.order({ request: 'agent/credit-info', status: 200, body });
  await store.balanceCredit.fetchCreditInfo();
  expect(store.balanceCredit).toMatchObject({ ad: { amount: 30 }, crest: { amount: 40 } });
});

test('an agent without rewards has none', async () => {
  sandbox.faults.order({ request: 'allyloop-rewards', status: 200, body: null });
  await store.profile.fetchRewards();
  expect(store.profile.rewardsData).toEqual({});
});

const profileOf = (webUser: object) => ({ id: 1001, webUser });

test.each([
  ['a corporate account', profileOf({ id: 5, accountRule: { code: 'CORP' } }), true],
  ['an ordinary account', profileOf({ id: 5, accountRule: { code: 'NORMAL' } }), false],
  ['a user without an id', profileOf({ accountRule: { code: 'CORP' } }), undefined],
  ['a user without a package', profileOf({ id: 5 }), undefined],
  ['no user', { id: 1001 }, undefined],
])('the profile of %s', async (_, profile, isCorporateAccount) => {
  const before = store.profile.profileData;
  sandbox.faults.order({ request: 'v3/agent', status: 200, body: profile });
  const [onSuccess, onFailure] = [jest.fn(), jest.fn()];

  await store.profile.fetchProfile({ agentId: 1001 }, onSuccess, onFailure);

  const isComplete = isCorporateAccount !== undefined;
  expect(store.profile.profileData).toEqual(
    isComplete ? { ...profile, isCorporateAccount } : before,
  );
  expect([onSuccess, onFailure].map(({ mock }) => mock.calls.length)).toEqual(
    isComplete ? [1, 0] : [0, 1],
  );
});

test('of two fetches of the profile the newer one counts', async () => {
  const answer = (description: string, hold: boolean) =>
    sandbox.faults.order({
      request: 'v3/agent',
      status: 200,
      body: { ...profileOf({ id: 5, accountRule: { code: 'LITE' } }), description },
      hold,
    });
  answer('old', true);
  answer('new', false);
  const older = store.profile.fetchProfile({ agentId: 1001 });
  await store.profile.fetchProfile({ agentId: 1001 });

  sandbox.faults.release();
  await older;

  expect(store.profile.profileData.description).toBe('new');
  expect(store.profile.fetchInfo.isLoading).toBe(false);
});

test('the device remembers for each agent whether the new profile was visited', async () => {
  await deviceStorage.setItem('agent-profile-v2-entry-point-visited-1001', 'true');

  await store.agentProfile.fetchAgentProfile();

  expect(store.agentProfile).toMatchObject({
    hasVisitedAgentProfileV2: true,
    shouldShowSellerProfileSection: true,
  });
});
