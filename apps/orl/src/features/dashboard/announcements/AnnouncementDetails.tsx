import { DeepLinkHandler } from '@orl/base/links/DeepLinkHandler';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { WebView } from '@orl/domain/web-page/WebView';
import { encodeText } from '@platform/links';

interface Props {
  navigation: { goBack: () => void };
  route: { params: { id: string } };
}

export function AnnouncementDetails({ navigation, route }: Props) {
  const { dashboard } = useAppContext().urls;
  const id = encodeText(String(route.params.id));
  return (
    <>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <WebView urlString={dashboard.replace('{id}', () => id)} />
    </>
  );
}
