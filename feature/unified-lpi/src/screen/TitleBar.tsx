import { useNavigation } from '@react-navigation/native';
import { Header } from '@tessel/header';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** Names the listing, and leads back to where the insights were opened. */
export const TitleBar = ({ title }: { title?: string }) => (
  <Header title={title} top={useSafeAreaInsets().top} onLeave={useNavigation().goBack} />
);
