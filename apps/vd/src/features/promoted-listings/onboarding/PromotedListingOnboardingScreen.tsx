import { useNavigation } from '@react-navigation/native';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { usePromotedListingStyles } from '@vd/domain/campaigns/styles';
import { type Carousel, useSlides } from '@vd/domain/carousel/Carousel';
import { CarouselPages } from '@vd/domain/carousel/CarouselPages';
import { numberedSlides } from '@vd/domain/carousel/numberedSlides';
import { picture } from '@vd/domain/carousel/pictures/picture';
import { budget, chart, listings } from '@vd/domain/carousel/pictures/screens';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';

const ONBOARDINGS: Carousel = {
  sg: {
    en: numberedSlides('promote_listing.onboarding.', [
      picture(listings(1), 'flash', 'heart'),
      picture(budget, 'plus', 'check'),
      picture(chart, 'up', 'search'),
    ]),
  },
};

/** Introduces promoted listings, which some agents pay with ad credits. */
export const PromotedListingOnboardingScreen = observer(() => {
  const { appState, features } = useStore();
  const { promotedOnboarding } = usePromotedListingStyles();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation();
  const isPaidByAdCredits = !!features.data['promoted-listing-adcredits'];

  const finish = () => {
    appState.hasPromoteOnboardingShown = true;
    navigation.goBack();
  };
  return (
    <CarouselPages
      slides={useSlides(ONBOARDINGS)}
      look={promotedOnboarding}
      renderDescription={({ id, description = '' }) =>
        formatMessage({
          id:
            id === '1' && isPaidByAdCredits
              ? 'promote_listing.onboarding.description_1.ac'
              : description,
        })
      }
      onFinish={finish}
    />
  );
});
