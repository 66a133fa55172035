import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { Header } from '@tessel/header';
import { Placeholder, type PlaceholderProps } from '@tessel/placeholder';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { EntitlementGate } from '@vd/domain/entitlements/EntitlementGate';
import { EntitlementProductKey, RvxFeatureKey } from '@vd/domain/entitlements/entitlementKeys';
import { getLeadTitle } from '@vd/domain/lead/getLeadTitle';
import { InfoModal } from '@vd/domain/lead/InfoModal';
import { LEAD_DETAILS_ERROR_MESSAGE } from '@vd/domain/lead/leadConstants';
import { useStore } from '@vd/domain/useStore';
import { DataNotFound } from '@vd/kit/artwork/pictures/DataNotFound';
import { EmptyState } from '@vd/kit/empty-state/EmptyState';
import { ServerErrorView } from '@vd/kit/ServerErrorView';
import { LinearGradient } from 'expo-linear-gradient';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LeadDetails } from './LeadDetails';
import { LeadQualityButton } from './LeadQualityButton';
import { type LeadDetailParams, useOpenLead } from './useOpenLead';

/** The lead that the agent has opened. */
export const LeadsDetailScreen = observer(() => {
  const { data, fetchStatus, bottomModal, hideBottomModal } = useStore().leadsDetailService;
  const { params } = useRoute<RouteProp<Record<string, LeadDetailParams | undefined>>>();
  const navigation = useNavigation();
  const { formatMessage } = useLocalize();
  const load = useOpenLead(params);
  const { top } = useSafeAreaInsets();
  // Until the screen has asked for its own, the store may still hold another.
  const lead = data?.leadId === params?.leadId ? data : null;

  return (
    <Surface backgroundColor="fill/neutral/primary" style={styles.screen}>
      <Header
        title={lead ? (getLeadTitle(lead) ?? formatMessage({ id: 'leads.lead' })) : ''}
        titleProps={{ numberOfLines: lead?.consumerName ? 4 : 1, style: styles.title }}
        top={top}
        onLeave={navigation.goBack}
      >
        {lead && (
          <EntitlementGate
            productKey={EntitlementProductKey.LeadManagement}
            featureKey={RvxFeatureKey.LeadQuality}
          >
            <LeadQualityButton leadQuality={lead.leadInsights?.leadQuality} />
          </EntitlementGate>
        )}
      </Header>
      {lead && !!fetchStatus.error && (
        <View style={styles.outdated}>
          <Text typography="body/s" style={styles.outdatedText}>
            {formatMessage({ id: 'lead.details.outdated' })}
          </Text>
          <Button type="link" onPress={load}>
            <Button.Text>{formatMessage({ id: 'netinfo.btn.try.again' })}</Button.Text>
          </Button>
        </View>
      )}
      {lead ? (
        <LeadDetails key={lead.leadId} lead={lead} />
      ) : fetchStatus.error ? (
        <LeadNotShown error={fetchStatus.error} onPressTryAgain={load} />
      ) : (
        <LeadDetailPlaceholder />
      )}
      <InfoModal
        {...bottomModal.data}
        visible={bottomModal.visible}
        hideBottomModal={hideBottomModal}
      />
    </Surface>
  );
});

const styles = StyleSheet.create({
  title: { paddingVertical: 4 },
  screen: { flex: 1 },
  outdated: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  outdatedText: { flex: 1 },
});

const blocks = [1, 2, 3, 4, 5];

const passing = {
  animationName: { from: { left: '-60%' }, to: { left: '100%' } },
  animationDuration: '1200ms',
  animationIterationCount: 'infinite',
  animationTimingFunction: 'linear',
} as const;

const Shape = (shape: PlaceholderProps) => (
  <Placeholder
    animation="none"
    {...shape}
    style={{ backgroundColor: useTheme().colors.placeholderForeground }}
  />
);

/** The lead's details in outline, while they are on the way. A light passes over them. */
function LeadDetailPlaceholder() {
  const { colors } = useTheme();
  const light = [`${colors.background}00`, colors.background, `${colors.background}00`] as const;
  return (
    <View
      aria-busy
      style={[leadDetailPlaceholderStyles.screen, { backgroundColor: colors.background }]}
    >
      <View style={leadDetailPlaceholderStyles.header}>
        <Shape width={48} height={48} />
        <View style={leadDetailPlaceholderStyles.titles}>
          <Shape width="70%" height={18} />
          <Shape width="45%" height={14} />
        </View>
        <Shape width={64} height={64} />
      </View>
      {blocks.map((block) => (
        <View key={block} style={leadDetailPlaceholderStyles.block}>
          <Shape width="35%" height={14} />
          <Shape height={72} borderRadius="medium" />
        </View>
      ))}
      <Animated.View style={[leadDetailPlaceholderStyles.light, passing]}>
        <LinearGradient
          colors={light}
          start={{ x: 0, y: 0.5 }}
          end={{ x: 1, y: 0.5 }}
          style={leadDetailPlaceholderStyles.gradient}
        />
      </Animated.View>
    </View>
  );
}

const leadDetailPlaceholderStyles = StyleSheet.create({
  screen: { flex: 1, gap: 24, padding: 16, overflow: 'hidden' },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  titles: { flex: 1, gap: 8 },
  block: { gap: 8 },
  light: { position: 'absolute', top: 0, bottom: 0, width: '60%' },
  gradient: { flex: 1 },
});

interface LeadNotShownProps {
  error: unknown;
  onPressTryAgain: () => void;
}

/** Says why there are no details. A lead that is gone will not come back. */
function LeadNotShown({ error, onPressTryAgain }: LeadNotShownProps) {
  const { leadDetailsStyle } = useTheme();
  const { formatMessage } = useLocalize();
  if (error !== LEAD_DETAILS_ERROR_MESSAGE.NOT_FOUND) {
    return <ServerErrorView onPressTryAgain={onPressTryAgain} />;
  }
  return (
    <EmptyState
      imageSource={<DataNotFound />}
      title={formatMessage({ id: 'lead.details.not_found.title' })}
      body={formatMessage({ id: 'lead.details.not_found.desc' })}
      style={leadDetailsStyle.errorContainer}
    />
  );
}
