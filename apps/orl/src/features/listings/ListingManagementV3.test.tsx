import { backportListingManagementSyncSubject } from '@feature/listing-creation/src/base/hostMessages';
import { signIn } from '@orl/testing/sandbox';
import type { WebViewProps } from '@platform/web-view';
import { act, render, waitFor } from '@testing-library/react-native';
import { ListingManagementV3 } from './ListingManagementV3';

/** The pages that were opened, and the scripts that ran in each. */
const mockPages: { props: WebViewProps; scripts: string[] }[] = [];
jest.mock('@platform/web-view', () => {
  const { useImperativeHandle, useState } = jest.requireActual('react');
  return {
    ...jest.requireActual('@platform/web-view/pageEvent'),
    WebView(props: WebViewProps) {
      const [page] = useState(() => {
        const opened = { props, scripts: [] as string[] };
        mockPages.push(opened);
        return opened;
      });
      useImperativeHandle(props.ref, () => ({
        injectJavaScript: (script: string) => page.scripts.push(script),
      }));
      return null;
    },
  };
});

test('what the app has changed among the listings is shown by a page that knows of it', async () => {
  await signIn();
  render(<ListingManagementV3 navigation={{ navigate() {} }} />);
  const load = async (count: number) => {
    await waitFor(() => expect(mockPages).toHaveLength(count));
    const { props } = mockPages[count - 1] ?? {};
    act(() => props?.onLoadEnd?.({ nativeEvent: { url: '', title: '', loading: false } }));
  };
  await load(1);

  act(() => backportListingManagementSyncSubject.next({ listingStatus: 'DRAFT', listingId: '77' }));
  await load(2);
  await waitFor(() => expect(mockPages[1]?.scripts).toEqual([expect.stringContaining('"DRAFT"')]));
  expect(mockPages[0]?.scripts).toEqual([]);

  act(() => backportListingManagementSyncSubject.next(undefined)); // posted
  await load(3);
});
