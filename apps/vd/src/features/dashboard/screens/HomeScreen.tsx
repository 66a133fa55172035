import { CurrentUser } from '@feature/listing-creation/src/data/account/CurrentUser';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useEffect } from 'react';
import { SafeAreaView } from 'react-native-safe-area-context';

export function HomeScreen() {
  const { dashboard } = useStore();

  // The link that started the app waits for this.
  useEffect(() => {
    dashboard.isDashboardMounted = true;
    return () => {
      dashboard.isDashboardMounted = false;
    };
  }, [dashboard]);

  return (
    <SafeAreaView>
      <Text type="h2">Deskora</Text>
      <CurrentUser />
    </SafeAreaView>
  );
}
