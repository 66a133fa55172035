import { useNavigation } from '@react-navigation/native';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { useSlides } from '../carousel/Carousel';
import { CarouselPages } from '../carousel/CarouselPages';
import { ONBOARDINGS } from './ONBOARDINGS';

/** Explains the new prices of the products. */
export const PriceRevisionOnboardingScreen = observer(() => {
  const navigation = useNavigation();
  return (
    <CarouselPages
      slides={useSlides(ONBOARDINGS)}
      look={useTheme().promotedOnboarding}
      onFinish={() => navigation.goBack()}
    />
  );
});
