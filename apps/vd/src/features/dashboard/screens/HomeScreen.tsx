import { CurrentUser } from '@feature/listing-creation/src/data/account/CurrentUser';
import { Text } from '@vd/kit/text';
import { SafeAreaView } from 'react-native-safe-area-context';

export const HomeScreen = () => (
  <SafeAreaView>
    <Text type="h2">Deskora</Text>
    <CurrentUser />
  </SafeAreaView>
);
