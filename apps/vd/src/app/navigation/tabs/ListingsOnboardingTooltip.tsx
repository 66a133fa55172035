import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import type { TabLayout } from '@vd/kit/TabOptions';
import { centerOf, TabTooltip } from './TabTooltip';

/** Says what is new about the listings. */
export function ListingsOnboardingTooltip({ layout }: { layout?: TabLayout }) {
  const { listingManagementWebview } = useStore();
  const { formatMessage } = useLocalize();
  if (!layout) return null;
  return (
    <TabTooltip
      left={0}
      pointerLeft={centerOf(layout) - 8}
      text={formatMessage({ id: 'tab.listings.onboarding_tooltip' })}
      onClose={() => listingManagementWebview.setHasListingsOnboardingTooltipShown(true)}
    />
  );
}
