import { useSlides } from '@vd/features/onboarding/carousel/Carousel';
import { CarouselPages } from '@vd/features/onboarding/carousel/CarouselPages';
import { useStore } from '@vd/shell/hooks';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { ONBOARDINGS } from './ONBOARDINGS';

/** Introduces reviews to an agent who opens them for the first time. */
export const RatingOnboarding = observer(() => {
  const { appState } = useStore();
  const { ratingOnboarding } = useTheme();
  const finish = () => {
    appState.hasAgentRatingOnboardingShown = true;
  };
  return (
    <CarouselPages slides={useSlides(ONBOARDINGS)} look={ratingOnboarding} onFinish={finish} />
  );
});
