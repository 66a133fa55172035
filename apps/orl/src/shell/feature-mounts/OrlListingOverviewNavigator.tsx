import { useScreenEventTracker } from '@core/analytics';
import { showDialog } from '@platform/dialogs';
import type { NavigationProp, ParamListBase } from '@react-navigation/native';
import { type ComponentType, useEffect, useEffectEvent } from 'react';
import { Platform } from 'react-native';
import { NotBuiltScreen } from '../navigation/NotBuiltScreen';
import { UNIFIED_LPI } from '../navigation/routeNames';
import { useUser } from '../providers';
import { usePackageType } from './usePackageType';

interface ListingOverviewProps {
  agentId?: string;
  packageType: string;
  onBack: () => void;
  onViewInsights: (listing: { listingId: string | number }) => void;
  showExportError: () => void;
  showFeedbackSuccess: () => void;
}

const ListingOverviewNavigator: ComponentType<ListingOverviewProps> = NotBuiltScreen;

const event = 'unified_alp';

interface Props {
  navigation?: NavigationProp<ParamListBase>;
}

/** The report on all listings of the agent. */
export function OrlListingOverviewNavigator({ navigation, ...route }: Props) {
  const agentId = useUser().user?.id;
  const packageType = usePackageType();
  const track = useScreenEventTracker();

  const countView = useEffectEvent(() =>
    track(event, {
      label: 'click_alo_view_performance_report',
      category: event,
      agentId,
      client_type: 'orl',
      market: 'orl',
      platform: Platform.OS,
      package_type: packageType || undefined,
    }),
  );
  const isPackageKnown = packageType !== undefined;
  useEffect(() => {
    if (isPackageKnown) countView();
  }, [isPackageKnown]);

  return (
    <ListingOverviewNavigator
      {...route}
      {...{ navigation }}
      key={packageType}
      agentId={agentId}
      packageType={packageType ?? ''}
      onBack={() => navigation?.goBack()}
      onViewInsights={({ listingId }) =>
        (navigation?.getParent() ?? navigation)?.navigate(UNIFIED_LPI, { listingId })
      }
      showExportError={() =>
        showDialog({
          title: 'Export Failed',
          message: 'Something went wrong while exporting. Please try again.',
        })
      }
      showFeedbackSuccess={() =>
        showDialog({ title: 'Feedback', message: 'Thanks for your feedback' })
      }
    />
  );
}
