import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext } from '@vd/base/navigation/FeatureRoutes';
import { ALLYLOOP_REWARDS } from '@vd/base/navigation/routes';
import { withHeader } from '@vd/kit/navigation/screenOptions';

export const rewardRoutes = {
  main: {
    [ALLYLOOP_REWARDS]: {
      screen: lazyScreen(
        async () => (await import('./screens/AllyloopRewardsScreen')).AllyloopRewardsScreen,
      ),
      options: ({ formatMessage }: OptionsContext) => ({
        ...withHeader,
        title: formatMessage({ id: 'allyloop_rewards.title' }),
      }),
    },
  },
} satisfies FeatureRoutes;
