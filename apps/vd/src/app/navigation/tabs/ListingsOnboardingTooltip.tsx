import { Text } from '@tessel/text';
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
      heading={
        <Text typography="label/xs" color="text/active/tertiary">
          {formatMessage({ id: 'tab.listings.onboarding_tooltip' })}
        </Text>
      }
      onClose={() => listingManagementWebview.setHasListingsOnboardingTooltipShown(true)}
    />
  );
}
