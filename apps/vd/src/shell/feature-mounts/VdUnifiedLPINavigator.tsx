import { toLpiEntrySource, UnifiedLPINavigator } from '@feature/unified-lpi/src';
import { LEADS } from '@vd/shell/constants/routes';
import { useStore } from '@vd/shell/hooks';
import { UI } from '@vd/shell/links';
import { observer } from 'mobx-react-lite';

/** Each request is a new one for the leads, even for the same listing. */
const onNavigateToLeads = (listingId: string) =>
  UI.navigateWithinMainModals(LEADS, { listingId, timestamp: Date.now() });

interface Props {
  route: { params?: { listingId?: number | string; entrySource?: string } };
}

/** The insights of one listing, told who asks. */
export const VdUnifiedLPINavigator = observer(({ route }: Props) => {
  const { auth, profile, features } = useStore();
  const { listingId = '', entrySource } = route.params ?? {};
  const { id, webUser } = profile.profileData;
  const { code = '', accountType = '' } = webUser?.accountRule ?? {};
  return (
    <UnifiedLPINavigator
      features={features.data}
      listingId={String(listingId)}
      agentId={String(auth.data?.user.agentId ?? webUser?.id ?? id ?? '')}
      packageType={code}
      accountType={accountType}
      entrySource={toLpiEntrySource(entrySource)}
      isBuyerSearchEnabled={!!features.data.unifiedLpiBuyerSearch}
      isAdProductsMappingEnabled={!!features.data.unifiedLpiAdProductsMappingApp}
      onNavigateToLeads={onNavigateToLeads}
    />
  );
});
