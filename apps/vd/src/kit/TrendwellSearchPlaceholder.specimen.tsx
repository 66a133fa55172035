import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { TrendwellSearchPlaceholder } from '@vd/kit/TrendwellSearchPlaceholder';
import { View } from 'react-native';

const { Navigator, Screen } = createNativeStackNavigator();

const Results = () => (
  <>
    <TrendwellSearchPlaceholder numElements={2} linesPerElement={2} isFillObjectStyle={false} />
    <View style={{ flex: 1 }}>
      <TrendwellSearchPlaceholder />
    </View>
  </>
);

export const TwoAndThreeLines = () => (
  <View style={{ height: 600, marginHorizontal: -16 }}>
    <NavigationContainer>
      <Navigator screenOptions={{ headerShown: false }}>
        <Screen name="Results" component={Results} />
      </Navigator>
    </NavigationContainer>
  </View>
);
