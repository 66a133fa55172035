import { lazyScreen } from '@core/navigation';
import type { FeatureRoutes, OptionsContext } from '@vd/shell/navigation/Routes';
import { withHeader } from '@vd/shell/navigation/screenOptions';
import { ALLYLOOP_REWARDS } from './routes';

export const rewardRoutes: FeatureRoutes = {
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
};
