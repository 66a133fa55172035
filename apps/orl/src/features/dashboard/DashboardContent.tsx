import { SupportManager } from '@orl/kit/support-manager';
import { useUser } from '@orl/shell/providers';
import { Colors } from '@orl/shell/theme';
import { StyleSheet, View } from 'react-native';
import { Announcement } from './announcements/Announcement';
import type { DashboardData } from './data/DashboardData';
import type { ContractData } from './data/Inventory';
import { AgentPerformance } from './performance/AgentPerformance';
import { SpecialistPackage } from './specialist/SpecialistPackage';
import { Subscription } from './subscription/Subscription';

interface Props {
  data: DashboardData;
  contract: ContractData;
}

export function DashboardContent({ data, contract }: Props) {
  const { featureToggle } = useUser().user ?? {};
  const accountManager = data.viewer?.accountManager;
  return (
    <>
      <Subscription {...contract} />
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
