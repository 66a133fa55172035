import { toLpiEntrySource, UnifiedLPINavigator } from '@feature/unified-lpi/src';
import { UI } from '@vd/app/links/UI';
import { LEADS } from '@vd/base/navigation/routes';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useMountedAgent } from './useMountedAgent';

/** Each request is a new one for the leads, even for the same listing. */
const onNavigateToLeads = (listingId: string) =>
  UI.navigateWithinMainModals(LEADS, { listingId, timestamp: Date.now() });

interface Props {
  route: { params?: { listingId?: number | string; entrySource?: string } };
}

/** The insights of one listing, told who asks. */
export const VdUnifiedLPINavigator = observer(({ route }: Props) => {
  const { data: features } = useStore().features;
  const { listingId = '', entrySource } = route.params ?? {};
  return (
    <UnifiedLPINavigator
      {...useMountedAgent()}
      features={features}
      listingId={String(listingId)}
      entrySource={toLpiEntrySource(entrySource)}
      isBuyerSearchEnabled={!!features.unifiedLpiBuyerSearch}
      isAdProductsMappingEnabled={!!features.unifiedLpiAdProductsMappingApp}
      onNavigateToLeads={onNavigateToLeads}
    />
  );
});
