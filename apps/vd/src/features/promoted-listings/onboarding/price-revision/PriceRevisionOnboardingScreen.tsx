import { useNavigation } from '@react-navigation/native';
import { usePromotedListingStyles } from '@vd/domain/campaigns/styles';
import { type Carousel, useSlides } from '@vd/domain/carousel/Carousel';
import { CarouselPages } from '@vd/domain/carousel/CarouselPages';
import { numberedSlides } from '@vd/domain/carousel/numberedSlides';
import { picture } from '@vd/domain/carousel/pictures/picture';
import { budget, map, offer } from '@vd/domain/carousel/pictures/screens';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';

const ONBOARDINGS: Carousel = {
  my: {
    en: numberedSlides(
      'price-revision.onboarding.',
      [
        picture(budget, 'star', 'flash'),
        picture(map, 'up', 'search'),
        picture(offer, 'check', 'heart'),
      ],
      ['common.skip', 'common.get_started'],
    ),
  },
};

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
