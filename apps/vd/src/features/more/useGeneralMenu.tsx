import { Config } from '@core/env';
import { openNotificationSettings } from '@platform/external-apps';
import { BUY_AD_CREDITS } from '@vd/features/dashboard/routes';
import { CUSTOMER_SUPPORT, LOGIN_STACK } from '@vd/features/login/routes';
import { NOTIFICATION_CENTER } from '@vd/features/notifications/routes';
import { EMAIL_PREFERENCES } from '@vd/features/profile/routes';
import { ItemMenu } from '@vd/kit/item-menu';
import { NOOP } from '@vd/shell/constants/defaults';
import { Icons } from '@vd/shell/constants/Icons';
import { useAlertDialog, useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { isInAppPurchaseEnabled } from '@vd/shell/utilities/accounts';
import { adCreditConsumptionOnPress, billingOnPress } from './billingPages';
import { ChangeLanguageRow } from './ChangeLanguageRow';
import type { MenuNavigation } from './MenuNavigation';

/** What an agent does now and then: money, settings, help. The caller observes the stores. */
export function useGeneralMenu(navigation: MenuNavigation, { hasTopUp = true } = {}) {
  const { appState, features, profile, clearStore } = useStore();
  const { formatMessage } = useLocalize();
  const alertDialog = useAlertDialog();

  const { locale } = appState;
  const text = (id: string) => formatMessage({ id });
  const hasUnifiedReports = !!features.data['unified-reports-page'];
  const { code } = profile.profileData.webUser?.accountRule ?? {};

  const logOut = () =>
    alertDialog.show({
      title: text('menu.log_out_title'),
      description: text('menu.log_out_description'),
      buttons: [
        { text: text('common.cancel') },
        { text: text('menu.log_out'), onPress: clearStore },
      ],
    });

  const rows = [
    !!features.data.DESKORA_NOTIFICATION_CENTER && {
      id: 'menu.notifications',
      icon: Icons.Notification,
      onPress: () => navigation.navigate(NOTIFICATION_CENTER),
    },
    hasTopUp &&
      isInAppPurchaseEnabled(code, Config.COUNTRY) && {
        id: 'menu.buy_credits',
        icon: Icons.AdCredits,
        onPress: () => navigation.navigate(BUY_AD_CREDITS),
      },
    {
      id: 'menu.credit_report',
      icon: Icons.VdChartBar,
      onPress: () =>
        adCreditConsumptionOnPress(
          locale,
          navigation,
          text('menu.credit_report'),
          hasUnifiedReports,
          false,
        ),
    },
    {
      id: 'menu.billing',
      icon: Icons.Document,
      onPress: () => billingOnPress(locale, navigation, text('menu.billing'), hasUnifiedReports),
    },
    {
      id: 'menu.notification_settings',
      icon: Icons.Setting,
      onPress: () => {
        openNotificationSettings().catch(NOOP);
      },
    },
    {
      id: 'menu.email_preferences',
      icon: Icons.Mail,
      onPress: () => navigation.navigate(EMAIL_PREFERENCES),
    },
    {
      id: 'menu.help',
      icon: Icons.HelpSupport,
      onPress: () => navigation.navigate(LOGIN_STACK, { screen: CUSTOMER_SUPPORT }),
    },
    { id: 'menu.log_out', icon: Icons.Logout, onPress: logOut },
  ];

  return (
    <>
      <ChangeLanguageRow navigation={navigation} />
      {rows.map(
        (row) =>
          row && (
            <ItemMenu
              key={row.id}
              id={row.id.replace('.', '-')}
              iconName={row.icon}
              title={text(row.id)}
              onPress={row.onPress}
              showNextIndicator={row.onPress !== logOut}
            />
          ),
      )}
    </>
  );
}
