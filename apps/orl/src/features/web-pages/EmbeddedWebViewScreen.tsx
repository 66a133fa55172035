import { WebPageScreen } from '@orl/domain/web-page/WebPageScreen';

interface Props {
  navigation: { goBack: () => void };
  route: { params?: { uri?: string } };
}

/** A page of the agents' web site, such as the one where credits are exchanged. */
export const EmbeddedWebViewScreen = ({ navigation, route }: Props) => (
  <WebPageScreen
    navigation={navigation}
    headerLeftIcon="close"
    urlString={route.params?.uri ?? ''}
  />
);
