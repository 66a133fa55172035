import { useLeave } from '@core/navigation';
import { IncognitoWebView } from '@orl/kit/incognito-web-view';
import { referenceData } from '@orl/shell/constants';
import { USER_QUERY, useGraphqlClient } from '@orl/shell/graphql';
import { userOf, type Viewer } from '@orl/shell/launch/userOf';
import { RouteNames } from '@orl/shell/navigation/routeNames';
import { useUser } from '@orl/shell/providers';
import { links } from '@platform/links';
import { useNavigation } from '@react-navigation/native';
import type { ComponentProps } from 'react';
import { updateListingsFilter } from './listingsFilter';
import { readPageMessage } from './readPageMessage';

interface Props extends Omit<ComponentProps<typeof IncognitoWebView>, 'onMessage'> {
  isDraftListing: boolean;
}

const statusNames: Partial<Record<string, string>> = referenceData.statusCodeMap;

/** The web application in which listings are written, and what it asks of the app. */
export function ListingCreationV3IncognitoWebView({ isDraftListing, ...page }: Props) {
  const client = useGraphqlClient();
  const navigation = useNavigation<{
    isFocused: () => boolean;
    navigate: (route: string, params: object) => void;
  }>();
  const leave = useLeave();
  const { user, setUser } = useUser();

  /** What the agent may do can depend on the listing that was just posted. */
  async function refreshUser() {
    const { viewer } = await client.query<{ viewer: Viewer | null }>({
      query: USER_QUERY,
      fetchPolicy: 'no-cache',
    });
    if (viewer) setUser?.(userOf(viewer));
  }

  function hear(text: string) {
    const { action, payload } = readPageMessage(text);
    const { status, listingId, page: target, url } = payload;
    if (user?.featureToggle?.isListingManagementV3AppEnabled && status) {
      updateListingsFilter({ listingStatus: status, listingId });
    }
    const isPosted = action === 'handleRedirection' && target === 'lm';
    if (isPosted) refreshUser().catch(() => {}); // the client has reported it
    if (action !== 'handleExit' && action !== 'handleRedirection') return leave();
    // A link may have led the agent on before the page was done.
    if (!navigation.isFocused()) return;
    if (action === 'handleExit') {
      if (isDraftListing) navigation.navigate(RouteNames.ListingsRouteName, {});
    } else if (isPosted) {
      navigation.navigate(RouteNames.ListingsRouteName, {
        status: statusNames[status] ?? 'online',
      });
    } else if (target === 'creditConversionSummaryVD' && url) {
      links.open(url);
    }
  }

  return <IncognitoWebView {...page} onMessage={({ nativeEvent }) => hear(nativeEvent.data)} />;
}
