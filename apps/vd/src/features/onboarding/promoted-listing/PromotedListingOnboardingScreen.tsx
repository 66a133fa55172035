import { useNavigation } from '@react-navigation/native';
import { usePromotedListingStyles } from '@vd/features/promoted-listings/styles';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useSlides } from '../carousel/Carousel';
import { CarouselPages } from '../carousel/CarouselPages';
import { ONBOARDINGS } from './ONBOARDINGS';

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
