import { GraphqlProvider } from '@orl/domain/graphql/GraphqlProvider';
import { placeTooltip } from '@orl/kit/placeTooltip';
import { newClient, sandbox, signIn } from '@orl/testing/sandbox';
import { links } from '@platform/links';
import { act, render, renderHook, screen } from '@testing-library/react-native';
import { CountBadge } from './badges/CountBadge';
import { useKelpioWeb } from './entries/InsightsDrawerItem';
import type { DrawerNavigation } from './openOutside';

const mockTitles: string[] = [];
jest.mock('@platform/dialogs', () => ({
  showDialog: ({ title }: { title: string }) => mockTitles.push(title),
}));

const general = 'Something went wrong. Please try again.';
const unavailable = 'Kelpio cannot be opened now. Please try again later.';
const address = 'http://localhost:4400/orlenta-web/pro/kelpio?source=app&accessToken=kelpio-1001';

test.each([
  ['the agent has a token', undefined, true, [address], [], 1],
  ['the phone has no browser', undefined, false, [address], [], 0],
  [
    'there is none',
    { status: 200, body: { data: { kelpio: { token: '' } } } },
    true,
    [],
    [unavailable],
    0,
  ],
  ['nobody answers', { status: 500 }, true, [], [general], 0],
])('when %s, Kelpio opens outside or the agent hears why not', async (...given) => {
  const [, fault, canOpen, opened, alerts, closed] = given;
  mockTitles.length = 0;
  await signIn();
  if (fault) sandbox.faults.order({ request: 'graphql', ...fault });
  const open = jest.spyOn(links, 'open').mockResolvedValue(canOpen);
  const closeDrawer = jest.fn();
  const client = newClient();

  const { result } = renderHook(
    () => useKelpioWeb({ closeDrawer } as unknown as DrawerNavigation),
    {
      wrapper: ({ children }) => <GraphqlProvider value={client}>{children}</GraphqlProvider>,
    },
  );
  await act(() => result.current.openKelpio());

  expect(open.mock.calls.flat()).toEqual(opened);
  expect(mockTitles).toEqual(alerts);
  expect(closeDrawer).toHaveBeenCalledTimes(closed);
  expect(result.current.isBusy).toBe(false);
});

test.each([
  [-3, null],
  [0, null],
  [99, '99'],
  [100, '99+'],
])('%d unread show as %s', (count, text) => {
  render(<CountBadge count={count} />);
  expect(screen.queryByText(/./)?.props.children.toString() ?? null).toBe(text);
});

test.each([
  [60, 320, { left: 8, arrow: 36 }],
  [60, 360, { left: 30, arrow: 14 }],
  [300, 400, { left: 66, arrow: 218 }],
])('a tip for the tab at %d in a window of %d stands at %j', (center, width, place) => {
  expect(placeTooltip(center, width)).toEqual(place);
});
