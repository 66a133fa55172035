import { WebPageScreen } from '@orl/features/web-pages/WebPageScreen';
import { useAppContext } from '@orl/shell/app-context';
import { t } from '@orl/shell/texts';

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
