import { WebView } from '@orl/kit/web-view';
import { useAppContext } from '@orl/shell/app-context';
import { DeepLinkHandler } from '@orl/shell/deep-links';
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
