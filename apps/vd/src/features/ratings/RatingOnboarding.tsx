import { useTheme } from '@vd/base/theme/ThemeProvider';
import { type Carousel, useSlides } from '@vd/domain/carousel/Carousel';
import { CarouselPages } from '@vd/domain/carousel/CarouselPages';
import { picture } from '@vd/domain/carousel/pictures/picture';
import { chat, offer, portrait } from '@vd/domain/carousel/pictures/screens';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';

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

const slides = [
  picture(portrait, 'star', 'heart'),
  picture(chat, 'search', 'star'),
  picture(offer, 'flash', 'check'),
].map((foreground, index) => ({
  id: `${index + 1}`,
  foreground,
  title: `agent_rating_review.onboarding.title_${index + 1}`,
  description: `agent_rating_review.onboarding.desc_${index + 1}`,
  cta: index === 2 ? 'common.done' : 'common.skip',
}));

const ONBOARDINGS: Carousel = {
  sg: { en: slides },
  my: { en: slides },
  th: { th: slides, en: slides },
};
