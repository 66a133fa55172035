import { useNavigation } from '@react-navigation/native';
import { Header } from '@tessel/header';

/** The way back, for a screen whose own header is not there yet. */
export function ResultNavHeader({ title }: { title?: string }) {
  const navigation = useNavigation();
  return navigation.canGoBack() && <Header title={title} onLeave={navigation.goBack} />;
}
