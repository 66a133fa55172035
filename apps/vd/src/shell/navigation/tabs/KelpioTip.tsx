import { useKelpioAccess } from '@feature/kelpio/src/access';
import type { TabLayout } from '@vd/kit/bottom-tab-bar';
import { useStore } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { KelpioOnboardingTooltip } from './KelpioOnboardingTooltip';

/** Nobody is led to what they may not see. */
export const KelpioTip = observer((tab: { layout?: TabLayout }) => {
  const hasAccess = useKelpioAccess(useStore().profile.profileData.id);
  return hasAccess ? <KelpioOnboardingTooltip {...tab} /> : null;
});
