import { splash } from '@platform/splash';
import { Text } from '@tessel/text';
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';
import { CurrentUser } from './CurrentUser';

export function OrlentaApp() {
  useEffect(() => splash.hide(), []);
  return (
    <SafeAreaView>
      <Text typography="title/m">Orlenta</Text>
      <CurrentUser />
    </SafeAreaView>
  );
}
