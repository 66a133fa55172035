import { useNavigation } from '@react-navigation/native';
import { usePromotedListingStyles } from '@vd/domain/campaigns/styles';
import { useSlides } from '@vd/domain/carousel/Carousel';
import { CarouselPages } from '@vd/domain/carousel/CarouselPages';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { IntroPage } from './IntroPage';
import { ONBOARDINGS } from './ONBOARDINGS';

/** Introduces Apexa Agent to those who want to hear of it now. */
export const ApexaAgentOnboardingScreen = observer(() => {
  const { appState } = useStore();
  const { promotedOnboarding } = usePromotedListingStyles();
  const navigation = useNavigation();
  const slides = useSlides(ONBOARDINGS).filter(({ isIntroPage }) => !isIntroPage);
  const [isReading, setReading] = useState(false);

  const finish = () => {
    appState.hasApexaAgentOnboardingShown = true;
    navigation.goBack();
  };
  return isReading ? (
    <CarouselPages slides={slides} look={promotedOnboarding} onFinish={finish} />
  ) : (
    <IntroPage onNextPress={() => setReading(true)} onBackPress={() => navigation.goBack()} />
  );
});
