import { VerifiedAgent, type VerifiedAgentHandle } from '@feature/verified-agent';
import { SupportManager } from '@orl/kit/support-manager';
import { useAppContext } from '@orl/shell/app-context';
import { useUser } from '@orl/shell/providers';
import { Colors } from '@orl/shell/theme';
import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Announcement } from './announcements/Announcement';
import type { DashboardData } from './data/DashboardData';
import type { ContractData } from './data/Inventory';
import { AgentPerformance } from './performance/AgentPerformance';
import { SpecialistPackage } from './specialist/SpecialistPackage';
import { Subscription } from './subscription/Subscription';

interface Props {
  data: DashboardData;
  /** Nothing while it is loading. */
  contract?: ContractData;
  verification: Ref<VerifiedAgentHandle>;
}

export function DashboardContent({ data, contract, verification }: Props) {
  const { id = '', featureToggle } = useUser().user ?? {};
  const { deskoraAccountUrl } = useAppContext().urls;
  const accountManager = data.viewer?.accountManager;
  return (
    <>
      <VerifiedAgent
        ref={verification}
        agentId={id}
        brand="orl"
        agentCountry="Malaysia"
        deskoraAccountUrl={deskoraAccountUrl}
      />
      <Subscription {...contract} isLoading={!contract} />
      {data.summaryDetailSpecialist && (
        <SpecialistPackage summarySpecialist={data.summarySpecialist} />
      )}
      {/* Who has the listing report finds the figures there. */}
      {!featureToggle?.isAgentListingReportAppEnabled && (
        <AgentPerformance agentPerformance={data.performanceByListings?.globalOverview} />
      )}
      {accountManager && <SupportManager accountManager={accountManager} style={styles.support} />}
      <SupportManager style={styles.support} />
      <View style={styles.line} />
      <Announcement
        announcements={data.announcementList?.data}
        announcementTypes={data.referenceTypes?.[0]?.values}
      />
    </>
  );
}

const styles = StyleSheet.create({
  support: { marginHorizontal: 16 },
  line: { height: 1, marginTop: 16, backgroundColor: Colors.borderSubscription },
});
