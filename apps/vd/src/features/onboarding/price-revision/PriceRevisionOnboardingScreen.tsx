import { useNavigation } from '@react-navigation/native';
import { usePromotedListingStyles } from '@vd/features/promoted-listings/styles';
import { useStore } from '@vd/shell/hooks';
import { observer } from 'mobx-react-lite';
import { useSlides } from '../carousel/Carousel';
import { CarouselPages } from '../carousel/CarouselPages';
import { ONBOARDINGS } from './ONBOARDINGS';

/** Explains the new prices of the products. */
export const PriceRevisionOnboardingScreen = observer(() => {
  const { appState, auth } = useStore();
  const navigation = useNavigation();

  // Each agent of this phone reads it once.
  const finish = () => {
    const readers = appState.hasPriceRevisionOnBoardScreenShown;
    appState.hasPriceRevisionOnBoardScreenShown = [...new Set([...readers, auth.agentId])];
    navigation.goBack();
  };
  return (
    <CarouselPages
      slides={useSlides(ONBOARDINGS)}
      look={usePromotedListingStyles().promotedOnboarding}
      onFinish={finish}
    />
  );
});
