import { StoreProvider } from '@vd/state';
import { AppStore } from '@vd/state/AppStore';
import { View } from 'react-native';
import { RewardCode } from './RewardCode';
import { AllyloopRewardsScreen } from './screens/AllyloopRewardsScreen';

const navigation = { navigate() {} };

/** The page of every tier. */
export const Tiers = () =>
  Object.values(RewardCode).map((code) => {
    const store = new AppStore();
    const nextUpdate = { date: '2030-01-01' };
    store.profile.rewardsData = { id: 1, tier: { code }, rewardPoint: 2480, nextUpdate };
    return (
      <StoreProvider key={code} value={store}>
        <View style={{ height: 320 }}>
          <AllyloopRewardsScreen navigation={navigation} />
        </View>
      </StoreProvider>
    );
  });
