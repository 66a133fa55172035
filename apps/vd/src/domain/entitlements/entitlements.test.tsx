import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, render, renderHook, screen, waitFor } from '@testing-library/react-native';
import type { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { observer } from 'mobx-react-lite';
import type { PropsWithChildren } from 'react';
import { Text } from 'react-native';
import { EntitlementGate } from './EntitlementGate';
import { EntitlementProductKey } from './entitlementKeys';
import { useEntitlement } from './useEntitlement';
import { useEntitlementRules } from './useEntitlementRules';

const { LeadManagement, Trendwell } = EntitlementProductKey;
let store: AppStore;

beforeEach(async () => {
  store = await launchWithAgent();
});

const wrapper = ({ children }: PropsWithChildren) => (
  <StoreProvider value={store}>{children}</StoreProvider>
);
const rights = () => renderHook(useEntitlement, { wrapper }).result.current;
const limit = () => {
  store.features.data = { 'deskora-app-entitlement': true };
};

test('an agent may use what the package holds, once packages count', async () => {
  const { entitlementEngine: engine } = store;
  const all = ['leadQuality', 'download', 'leadInsights', 'label', 'leadEnquirerType'];
  expect(rights().getEnabledEntitlements(LeadManagement)).toEqual(all);
  expect(rights().hasEntitlement('unknown', 'any')).toBe(true);

  limit();
  expect(rights().getNonEnabledEntitlements(LeadManagement)).toEqual(all);
  expect(rights().hasEntitlement('unknown', 'any')).toBe(false);

  const [leads] = await Promise.all([
    engine.fetchEntitlementRules(LeadManagement),
    engine.fetchEntitlementRules(Trendwell),
  ]);
  expect(leads).toMatchObject({ label: true, download: false });
  expect(rights().getNonEnabledEntitlements(LeadManagement)).toEqual(['download']);
  expect(rights().getEnabledEntitlements(Trendwell)).toEqual(['massCobroke', 'share']);

  engine.clear();
  expect(rights().getEnabledEntitlements(Trendwell)).toEqual([]);
});

test('a package that could not be read is asked for on the next visit, and then no more', async () => {
  limit();
  sandbox.faults.order({ request: 'entitlements', status: 503 });
  const navigator = createNavigationContainerRef<Record<string, undefined>>();
  const Stack = createNativeStackNavigator();
  const Leads = observer(() => {
    useEntitlementRules(LeadManagement);
    return null;
  });
  render(
    <NavigationContainer ref={navigator}>
      <Stack.Navigator>
        <Stack.Screen name="Leads" component={Leads} />
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
      </Stack.Navigator>
    </NavigationContainer>,
    { wrapper },
  );
  await waitFor(() => expect(store.entitlementEngine.fetchInfo.error).toBeTruthy());
  const comeBack = async () => {
    await act(async () => navigator.navigate('Other'));
    await act(async () => navigator.goBack());
  };

  await comeBack();
  await waitFor(() => expect(rights().hasEntitlement(LeadManagement, 'label')).toBe(true));
  await comeBack();

  expect(sandbox.requests).toHaveLength(2);
});

test('a gate opens with the answer of the service', async () => {
  limit();
  render(
    <EntitlementGate productKey={Trendwell} featureKey="share" fallback={<Text>Upgrade</Text>}>
      <Text>Share</Text>
    </EntitlementGate>,
    { wrapper },
  );
  expect(screen.getByText('Upgrade')).toBeVisible();

  await act(async () => void (await store.entitlementEngine.fetchEntitlementRules(Trendwell)));

  expect(screen.getByText('Share')).toBeVisible();
});

test('a fetch that fails takes no right away', async () => {
  const { entitlementEngine: engine } = store;
  await engine.fetchEntitlementRules(Trendwell);
  await engine.fetchAccountManagerInfo();
  sandbox.faults.order({ request: 'GET', status: 500, times: 2 });

  expect(await engine.fetchEntitlementRules(Trendwell)).toBeUndefined();
  await engine.fetchAccountManagerInfo();

  expect(engine.entitlements[Trendwell]).toMatchObject({ share: true });
  expect(engine.accountManagerInfo).toMatchObject({ name: 'Daniel Koh' });
  expect(engine.fetchInfo).toMatchObject({
    isLoading: false,
    fetched: true,
    error: { response: { status: 500 } },
  });
});

test('the account manager is asked for until there is one', async () => {
  const { accountManager } = store;
  sandbox.faults.order({ request: 'account-manager', status: 404 });
  sandbox.faults.order({ request: 'account-manager', status: 500 });

  expect(await accountManager.fetchAccountManagerDetails()).toBeNull();
  await expect(accountManager.fetchAccountManagerDetails()).rejects.toMatchObject({
    response: { status: 500 },
  });
  const details = await accountManager.fetchAccountManagerDetails();
  expect(await accountManager.fetchAccountManagerDetails()).toBe(details);
  expect(sandbox.requests).toHaveLength(3);

  store.clearStore();
  expect(accountManager.getCachedAccountManagerDetails()).toBeNull();
});
