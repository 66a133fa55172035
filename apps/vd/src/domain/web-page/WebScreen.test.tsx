import { runInNewContext } from 'node:vm';
import { DeeplinkWhatsapp } from '@platform/external-apps';
import {
  createNavigationContainerRef,
  NavigationContainer,
  type ParamListBase,
} from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { provideHost } from '@vd/base/host';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { launchWithAgent, sandbox } from '@vd/domain/testing/sandbox';
import { runInAction } from 'mobx';
import { Platform, RefreshControl } from 'react-native';
import { WebScreen } from './WebScreen';
import type { WebScreenParams } from './WebScreenParams';

const Stack = createNativeStackNavigator<Record<string, WebScreenParams | undefined>>();
const openRoute = jest.fn();
provideHost({ openRoute });
const chat = jest.spyOn(DeeplinkWhatsapp, 'link').mockResolvedValue();

beforeEach(() => jest.clearAllMocks());

async function open(uri = 'https://agents.deskora.example/help', params: WebScreenParams = {}) {
  const store = await launchWithAgent();
  render(
    <StoreProvider value={store}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen name="Web" component={WebScreen} initialParams={{ uri, ...params }} />
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );
  return store;
}

const source = () => screen.getByTestId('web-page').props.source;

/** The page wants to go to an address, and is told whether it may. */
const goTo = (url: string, title = '', loading = true) => {
  let isAllowed: boolean | undefined;
  act(() => {
    const { onShouldStartLoadWithRequest } = screen.getByTestId('web-page').props;
    isAllowed = onShouldStartLoadWithRequest({ url, title, loading });
  });
  return isAllowed;
};

test('only billing pages learn who the agent is', async () => {
  const store = await open(`${sandbox.url}/billing-web/v2/billing/receipts`);
  const Authorization = `Bearer ${store.auth.data?.accessToken}`;
  expect(source().headers).toEqual({ Authorization });

  screen.unmount();
  await open('https://agents.deskora.example/v2/billing/receipts');
  expect(source().headers).toBeUndefined();
});

test('a billing page that was refused begins anew with the next token, and no other does', async () => {
  const { auth } = await open(`${sandbox.url}/billing-web/v2/billing/receipts`);
  const renew = (accessToken: string) =>
    act(() => runInAction(() => Object.assign(auth, { data: { ...auth.data, accessToken } })));

  renew('second');
  expect(source().headers.Authorization).not.toBe('Bearer second');

  fireEvent(screen.getByTestId('web-page'), 'httpError');
  expect(source().headers.Authorization).toBe('Bearer second');
});

test('a link to the listings opens those of the app', async () => {
  await open();

  expect(goTo('https://agents.deskora.example/listing_management?status=ACT')).toBe(false);

  expect(openRoute.mock.calls).toEqual([['List']]);
});

test.each([
  ['https://api.whatsapp.com/send?phone=65&phone=91&text=50%25%20off', '6591', '50%25%20off'],
  ['https://api.whatsapp.com/send', '', ''],
  ['https://wa.me/6591?text=Hi%20there', '6591', 'Hi%20there'],
  ['https://wa.me/6591', '6591', ''],
])('%s opens a chat', async (url, phone, message) => {
  await open();

  expect(goTo(url)).toBe(false);

  expect(chat.mock.calls).toEqual([[{ phone, message }]]);
});

test('a check of the visitor takes the place of the page, and then loads', async () => {
  await open();
  expect(goTo('https://agents.deskora.example/help?a=1&__cf_chl_=2')).toBe(true);
  const check = 'https://agents.deskora.example/help?a=1&__cf_chl_tk=2';

  expect(goTo(check)).toBe(false);

  expect(source().uri).toBe(check);
  expect(goTo(check)).toBe(true);
});

test('a page that the server could not make is tried again a few times', async () => {
  await open();

  const page = 'https://agents.deskora.example/help';
  const tries = [1, 2, 3, 4].map(() => [goTo(page, '500'), goTo(page, '500', false)]);

  expect(tries).toEqual([...Array(3).fill([true, false]), [true, true]]);
});

test('an agent who pulls a page down stays where its links have led', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await open();
  const page = screen.getByTestId('web-page');

  await act(() => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());

  expect(screen.getByTestId('web-page') === page).toBe(true);
});

test('a page that ends while another screen covers it is gone when the agent comes back', async () => {
  const store = await launchWithAgent();
  const container = createNavigationContainerRef<ParamListBase>();
  const routes = [{ name: 'Home' }, { name: 'Web' }, { name: 'Lead' }];
  render(
    <StoreProvider value={store}>
      <NavigationContainer ref={container} initialState={{ routes }}>
        <Stack.Navigator>
          <Stack.Screen name="Home">{() => null}</Stack.Screen>
          <Stack.Screen name="Web" component={WebScreen} />
          <Stack.Screen name="Lead">{() => null}</Stack.Screen>
        </Stack.Navigator>
      </NavigationContainer>
    </StoreProvider>,
  );

  const page = screen.getByTestId('web-page', { includeHiddenElements: true });
  const url = 'https://agents.deskora.example/help';
  fireEvent(page, 'message', { nativeEvent: { url, data: '{"action":"navigateBack"}' } });

  expect(container.getRootState()?.routes.map(({ name }) => name)).toEqual(['Home', 'Lead']);
});

test('a page in which agents write can be left before it shows a way out of its own', async () => {
  await open(undefined, { isRemoveHeader: true, pullToRefreshDisabled: true });
  const page = screen.getByTestId('web-page');
  const back = () => screen.queryByRole('button');
  expect(back()).toBeVisible();

  fireEvent(page, 'loadEnd');
  expect(back()).toBeNull();

  fireEvent(page, 'httpError');
  expect(back()).toBeVisible();
});

test('a page without a header gets its own name for one, and a way back', async () => {
  const url = 'https://agents.deskora.example/receipts';
  await open(url, { isRemoveHeader: true });
  const report = (title: string, loading: boolean) =>
    fireEvent(screen.getByTestId('web-page'), 'navigationStateChange', { url, title, loading });
  report('Receipts', false);
  report('agents.deskora.example/receipts', true);

  expect(screen.getByRole('heading', { name: 'Receipts' })).toBeVisible();
  expect(screen.getByRole('button', { name: 'Back' })).toBeVisible();
});

test('what pages have stored for an agent is gone for the next, and stays for the same', async () => {
  await open();
  const { injectedJavaScriptBeforeContentLoaded: script } = screen.getByTestId('web-page').props;
  const items = new Map([['chosen', 'Marine Parade']]);
  const storage = {
    getItem: (key: string) => items.get(key),
    setItem: (key: string, value: string) => items.set(key, value),
    clear: () => items.clear(),
  };
  const visit = () =>
    runInNewContext(script, { localStorage: storage, sessionStorage: { clear() {} } });

  visit();
  expect(items.has('chosen')).toBe(false);

  items.set('chosen', 'Bedok');
  visit();
  expect(items.get('chosen')).toBe('Bedok');
});
