import { Header } from '@tessel/header';
import { ChevronLeftSmallOutline } from '@tessel/icons';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  title: string;
  onBack?: () => void;
}

/** The top bar of the report and its search. */
export const TesselHeader = ({ title, onBack = () => {} }: Props) => (
  <Header
    title={title}
    height={56}
    top={useSafeAreaInsets().top}
    icon={ChevronLeftSmallOutline}
    onLeave={onBack}
  />
);
