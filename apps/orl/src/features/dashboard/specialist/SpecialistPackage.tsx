import { Button, Text } from '@orl/kit';
import { RouteNames } from '@orl/shell/navigation/routeNames';
import { useFeatureToggle } from '@orl/shell/providers';
import { t } from '@orl/shell/texts';
import { Colors, Fonts } from '@orl/shell/theme';
import { useNavigation } from '@react-navigation/native';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { SpecialistEntry, SpecialistSummary } from '../data/DashboardData';
import { AreaCondoSpecialist } from './AreaCondoSpecialist';
import { SpecialistMessageBox } from './SpecialistMessageBox';

interface Props {
  summarySpecialist?: SpecialistSummary | null;
  specialistDetails?: { data?: SpecialistEntry[] | null } | null;
  /** With the areas and buildings in place of the way to them. */
  isSubscriptionScreen?: boolean;
  rootStyle?: StyleProp<ViewStyle>;
}

/** The package that shows an agent as the specialist of an area or a building. */
export function SpecialistPackage({
  summarySpecialist,
  specialistDetails,
  isSubscriptionScreen = false,
  rootStyle,
}: Props) {
  const navigation = useNavigation();
  const { featureFlag } = useFeatureToggle();
  if (!featureFlag?.specialistPackage) return null;

  return (
    <View style={[styles.box, rootStyle]}>
      <Text role="heading" style={styles.title}>
        {t('your_specialist_package')}
      </Text>
      {!isSubscriptionScreen && <Text style={styles.description}>{t('specialist_view_more')}</Text>}
      {summarySpecialist?.errors && <SpecialistMessageBox summarySpecialist={summarySpecialist} />}
      {isSubscriptionScreen ? (
        <AreaCondoSpecialist specialistList={specialistDetails?.data ?? []} />
      ) : (
        <Button
          title={t('view_package')}
          onPress={() => navigation.navigate(RouteNames.SubscriptionRouteName as never)}
          style={styles.button}
          textStyle={styles.link}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    marginTop: 16,
    marginHorizontal: 16,
    padding: 16,
    borderWidth: 1,
    borderColor: Colors.borderSubscription,
  },
  title: { ...Fonts.weight700_18, color: Colors.text, lineHeight: 22, marginBottom: 14 },
  description: { ...Fonts.weight300_16, color: Colors.text, lineHeight: 24, marginBottom: 12 },
  button: { alignSelf: 'flex-start', marginTop: 8 },
  link: { ...Fonts.weight500_16, color: Colors.tintColor },
});
