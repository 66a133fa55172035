import { Config } from '@core/env';
import { signIn } from '@orl/testing/sandbox';
import type { WebViewProps } from '@platform/web-view';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { ListingPreview } from './ListingPreview';

const mockPages: WebViewProps[] = [];
jest.mock('@platform/web-view', () => ({
  WebView(props: WebViewProps) {
    mockPages.push(props);
    return null;
  },
}));

const open = (url?: string) => {
  const goBack = jest.fn();
  const params = url ? { url, listingTitle: 'Gurney Bay' } : undefined;
  render(<ListingPreview navigation={{ goBack }} route={{ params }} />);
  return goBack;
};

const { 'orlenta-web': web, 'agent-web': agentWeb } = Config.ORIGINS;

test.each([
  [`${web}/preview/7`, true],
  ['https://localhost.evil.example/preview/7', false],
  ['javascript:alert(1)', false],
])('the page %s gets the login: %s', async (url, isOwn) => {
  mockPages.length = 0;
  await signIn();
  open(url);

  await waitFor(() => expect(mockPages).not.toHaveLength(0));
  // A new page empties the phone's store: the pages that are open behind it would be logged out.
  const { cookies, cookieSites } = mockPages[0]?.source ?? {};
  expect([cookies?.length, cookieSites]).toEqual([4, [web, agentWeb]]);
  expect(!!cookieSites?.some((site) => url.startsWith(site))).toBe(isOwn);
  expect(screen.getByText('Gurney Bay')).toBeVisible();
});

test('without an address there is only a way back', () => {
  const goBack = open();
  fireEvent.press(screen.getAllByRole('button', { name: 'Back' }).at(-1) as never);
  expect(goBack).toHaveBeenCalledTimes(1);
});
