import { type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { ArrowLeft } from '@vd/artwork/controls/ArrowLeft';
import { NavBar } from '@vd/kit/nav-bar';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLeadTitle } from '../model';
import { LeadDetailPlaceholder } from './frame/LeadDetailPlaceholder';
import { LeadNotShown } from './frame/LeadNotShown';
import { InfoModal } from './info/InfoModal';
import { LeadDetails } from './LeadDetails';
import { type LeadDetailParams, useOpenLead } from './useOpenLead';

/** The lead that the agent has opened. */
export const LeadsDetailScreen = observer(() => {
  const { data, fetchStatus, bottomModal, hideBottomModal } = useStore().leadsDetailService;
  const { params } = useRoute<RouteProp<Record<string, LeadDetailParams | undefined>>>();
  const navigation = useNavigation();
  const { formatMessage } = useLocalize();
  const load = useOpenLead(params);
  const [isCollapsed, setCollapsed] = useState(false);
  // Until the screen has asked for its own, the store may still hold another.
  const lead = data?.leadId === params?.leadId ? data : null;

  return (
    <Surface backgroundColor="surface" style={styles.screen}>
      <NavBar
        type="title-caption"
        safeArea
        title={(lead && isCollapsed && getLeadTitle(lead)) || ''}
        titleTypography="label/l"
        leftIcon={ArrowLeft}
        onLeftIconPress={navigation.goBack}
      />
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
        <LeadDetails key={lead.leadId} lead={lead} onCollapse={setCollapsed} />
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
  screen: { flex: 1 },
  outdated: { flexDirection: 'row', alignItems: 'center', paddingHorizontal: 16 },
  outdatedText: { flex: 1 },
});
