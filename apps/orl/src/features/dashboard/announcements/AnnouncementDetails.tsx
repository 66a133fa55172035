import { DeepLinkHandler } from '@orl/base/links/DeepLinkHandler';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { WebView } from '@orl/domain/web-page/WebView';
import { addressBelow, encodeText } from '@platform/links';

interface Props {
  navigation: { goBack: () => void };
  route: { params: { id: string } };
}

export function AnnouncementDetails({ navigation, route }: Props) {
  const { dashboard } = useAppContext().urls;
  const [base = '', end = ''] = dashboard.split('{id}');
  return (
    <>
      <DeepLinkHandler onReceived={navigation.goBack} />
      <WebView urlString={addressBelow(base, encodeText(String(route.params.id)) + end)} />
    </>
  );
}
