import { AppStore } from '@vd/domain/AppStore';
import { RewardCode } from '@vd/domain/account/rewards/RewardCode';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { View } from 'react-native';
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
