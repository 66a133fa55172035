import { MessageBox } from '@orl/kit/message-box';
import { RouteNames } from '@orl/shell/navigation/routeNames';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import type { SpecialistSummary } from '../data/DashboardData';

const profileCode = 'agent_must_has_profile_photo_license_no';
const listingCodes = ['agent_must_has_online_listing', 'insufficient_online_product_listing'];

/** Says what the agent has to do before buyers see them as a specialist. */
export function SpecialistMessageBox({
  summarySpecialist: { errors, config },
}: {
  summarySpecialist: SpecialistSummary;
}) {
  const navigation = useNavigation();
  const codes = (errors ?? []).map((code) => code.toLowerCase());
  const isCounted = errors?.includes('INSUFFICIENT_ONLINE_PRODUCT_LISTING');

  return (
    <>
      {codes.includes(profileCode) && (
        <MessageBox
          color={Colors.premium}
          description={t('specialist_warning')}
          style={styles.warning}
        />
      )}
      {codes.some((code) => listingCodes.includes(code)) && (
        <MessageBox
          color={Colors.secondaryBlue}
          iconName="Information"
          description={
            isCounted
              ? t('specialist_information', {
                  numberOfListing: config?.listingNumber ?? '',
                  tier: config?.productGroup?.description ?? '',
                })
              : t('no_active_listing_error')
          }
          actionLabel={t('upgrade_now')}
          onPressAction={() => navigation.navigate(RouteNames.ListingsRouteName as never)}
          actionStyle={styles.action}
          actionLabelStyle={styles.actionLabel}
          style={styles.notice}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  warning: { marginBottom: 8, backgroundColor: Colors.uploadImageNoteBG },
  notice: { marginBottom: 8, backgroundColor: Colors.secondaryBlueLightGray },
  action: {
    width: 120,
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.secondaryBlue,
  },
  actionLabel: { ...Fonts.weight500_16, color: Colors.tintColor },
});
