import { backportListingManagementSyncSubject } from '@feature/listing-creation/src/core/hostMessages';
import { IncognitoWebView } from '@orl/kit/incognito-web-view';
import { useAppContext } from '@orl/shell/app-context';
import { useUser } from '@orl/shell/providers';
import { Colors } from '@orl/shell/theme';
import { pageEvent, type WebViewHandle } from '@platform/web-view';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { getRedirectionConfig } from './getRedirectionConfig';
import { updateListingsFilter, useListingsFilter } from './listingsFilter';
import { readPageMessage } from './readPageMessage';

interface Props {
  navigation: { navigate: (route: string, params?: object) => void };
}

/** The page takes a moment to listen after it has loaded or has come to the front. */
const delay = 150;

/** Counts what the app itself has changed among the listings, of which their page knows nothing. */
function useChanges() {
  const [changes, setChanges] = useState(0);
  useEffect(() => {
    const subscription = backportListingManagementSyncSubject.subscribe((listing) => {
      setChanges((count) => count + 1);
      if (listing) updateListingsFilter({ listingStatus: listing.listingStatus });
    });
    return () => subscription.unsubscribe();
  }, []);
  return changes;
}

/** The agent's listings, in the web application that leads on to screens of the app. */
export function ListingManagementV3({ navigation }: Props) {
  const { listingManagementV3Url } = useAppContext().urls;
  const { user } = useUser();
  const { top } = useSafeAreaInsets();
  const page = useRef<WebViewHandle>(null);
  const [isShown, setShown] = useState(false);
  const { filter, finish } = useListingsFilter();
  const changes = useChanges();

  const applyFilter = useEffectEvent(() => {
    const { listingStatus, listingId: freeText = '' } = filter ?? {};
    const message = { action: 'updateListingsFilters', metadata: { listingStatus, freeText } };
    page.current?.injectJavaScript(pageEvent('handleWebviewMessage', message));
    finish();
  });
  useEffect(() => {
    if (!isShown || !filter) return;
    const timer = setTimeout(() => applyFilter(), delay);
    return () => clearTimeout(timer);
  }, [isShown, filter]);

  function hear(text: string) {
    const { action, payload } = readPageMessage(text);
    const target = action === 'handleRedirection' && getRedirectionConfig(payload, user);
    if (target) navigation.navigate(target.route, target.params);
  }

  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <IncognitoWebView
        key={changes}
        ref={page}
        uri={listingManagementV3Url}
        onShown={setShown}
        onMessage={({ nativeEvent }) => hear(nativeEvent.data)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
