import { useKelpioAccess } from '@feature/kelpio/src/access';
import { TipAction } from '@tessel/tip/ActionTip';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NavigationService } from '@vd/base/navigation/NavigationService';
import { KELPIO_SCREEN } from '@vd/base/navigation/routes';
import { useStore } from '@vd/domain/useStore';
import type { TabLayout } from '@vd/kit/TabOptions';
import { observer } from 'mobx-react-lite';
import { useWindowDimensions } from 'react-native';
import { centerOf, TabTooltip, TOOLTIP_WIDTH } from './TabTooltip';

/** Nobody is led to what they may not see. */
export const KelpioTip = observer((tab: { layout?: TabLayout }) => {
  const hasAccess = useKelpioAccess(useStore().profile.profileData.id);
  return hasAccess ? <KelpioOnboardingTooltip {...tab} /> : null;
});

/** Introduces the transaction data among the tools, and leads there. */
export function KelpioOnboardingTooltip({ layout }: { layout?: TabLayout }) {
  const { appState } = useStore();
  const { formatMessage } = useLocalize();
  const { width } = useWindowDimensions();
  if (!layout) return null;

  const center = centerOf(layout);
  const left = Math.max(0, Math.min(center - TOOLTIP_WIDTH / 2, width - TOOLTIP_WIDTH));
  const close = () => {
    appState.hasKelpioOnboardingTooltipShown = true;
  };
  const explore = () => {
    close();
    NavigationService.navigate(KELPIO_SCREEN, {});
  };

  return (
    <TabTooltip
      left={left}
      pointerLeft={center - left}
      title={formatMessage({ id: 'tab.tools.kelpio.onboarding_tooltip_title' })}
      text={formatMessage({ id: 'tab.tools.kelpio.onboarding_tooltip_description' })}
      onClose={close}
    >
      <TipAction
        text={formatMessage({ id: 'tab.tools.kelpio.onboarding_tooltip_button' })}
        onPress={explore}
      />
    </TabTooltip>
  );
}
