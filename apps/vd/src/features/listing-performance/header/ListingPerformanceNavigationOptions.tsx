import { RoundButton } from '@tessel/button';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import type { OptionsContext } from '@vd/shell/navigation/Routes';
import { modal, withHeader, withoutSwipe } from '@vd/shell/navigation/screenOptions';
import { Platform, useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { ListingPerformanceHeader } from './ListingPerformanceHeader';

function LpiHeaderLeft({ onPress }: { onPress: () => void }) {
  const { headerCross, headerIconContainer } = useTheme().listingPerformance;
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

export const ListingPerformanceNavigationOptions = ({
  route,
  navigation,
}: Pick<OptionsContext, 'route' | 'navigation'>) => {
  const { listingId, isCalledViaDeepLink } = Object(route.params);
  return {
    ...withHeader,
    ...withoutSwipe,
    ...modal,
    headerStyle: {
      minHeight: Platform.litingPerformanceInsightsHeaderHeight,
      justifyContent: 'center',
      backgroundColor: 'white',
      boxShadow: '0 2px 1px rgba(0, 0, 0, 0.107818)',
    },
    headerLeft: () => <LpiHeaderLeft onPress={navigation.goBack} />,
    headerTitle: () => (
      <ListingPerformanceHeader listingId={listingId} isCalledViaDeepLink={isCalledViaDeepLink} />
    ),
  } as const;
};
