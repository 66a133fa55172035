/*
 * Shows the web page with the notification settings inside the app. Its address comes from the app
 * context, and `navigation` is passed on to the web screen.
 */
import { t } from '@orl/base/texts/t';
import { useAppContext } from '@orl/domain/app-context/AppContext';
import { WebPageScreen } from '@orl/domain/web-page/WebPageScreen';

interface Props {
  navigation: { goBack: () => void };
}

/** Which messages the agent wants to get. */
export const Notification = ({ navigation }: Props) => (
  <WebPageScreen
    navigation={navigation}
    title={t('notifications')}
    urlString={useAppContext().urls.notificationSettings}
  />
);
