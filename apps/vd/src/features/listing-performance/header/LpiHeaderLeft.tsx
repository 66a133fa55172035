import { RoundButton } from '@tessel/button';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useListingPerformanceStyles } from '@vd/kit/headers/listingPerformanceStyles';
import { injectViewId } from '@vd/kit/injectViewId';
import { View } from 'react-native';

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
