import { CurrentUser } from '@feature/listing-creation/src/data/account/CurrentUser';
import { splash } from '@platform/splash';
import { Text } from '@tessel/text';
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

export function VandeloApp() {
  useEffect(() => splash.hide(), []);
  return (
    <SafeAreaView>
      <Text typography="title/m">Deskora</Text>
      <CurrentUser />
    </SafeAreaView>
  );
}
