import { RoundButton } from '@tessel/button';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { useListingPerformanceStyles } from '../styles';

export interface LpiHeaderLeftProps {
  onPress: () => void;
}

export function LpiHeaderLeft({ onPress }: LpiHeaderLeftProps) {
  const { headerCross, headerIconContainer } = useListingPerformanceStyles().listingPerformance;
  const { formatMessage } = useLocalize();
  return (
    <View style={headerCross} {...injectViewId('close-lpi-cta')}>
      <View style={headerIconContainer}>
        <RoundButton small aria-label={formatMessage({ id: 'kit.close' })} onPress={onPress}>
          <CrossedLargeCloseOutline />
        </RoundButton>
      </View>
    </View>
  );
}
