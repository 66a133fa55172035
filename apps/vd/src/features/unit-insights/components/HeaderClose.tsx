import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useListingPerformanceStyles } from '@vd/kit/headers/listingPerformanceStyles';
import { View } from 'react-native';

/** Closes a page of unit insights. */
export function HeaderClose() {
  const { goBack } = useNavigation();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const { headerCross, headerIconContainer, headerIconInnerIcon } =
    useListingPerformanceStyles().listingPerformance;
  return (
    <View style={headerCross}>
      <View style={headerIconContainer}>
        <RoundButton
          aria-label={formatMessage({ id: 'kit.close' })}
          onPress={goBack}
          style={headerIconInnerIcon}
        >
          <CrossedLargeCloseOutline width={spacing('x6')} height={spacing('x6')} />
        </RoundButton>
      </View>
    </View>
  );
}
