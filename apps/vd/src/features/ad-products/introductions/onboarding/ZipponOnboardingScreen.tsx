import { useNavigation } from '@react-navigation/native';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { type Carousel, useSlides } from '@vd/domain/carousel/Carousel';
import { CarouselPages } from '@vd/domain/carousel/CarouselPages';
import { numberedSlides } from '@vd/domain/carousel/numberedSlides';
import { picture } from '@vd/domain/carousel/pictures/picture';
import { calendar, chat, listings, photo } from '@vd/domain/carousel/pictures/screens';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { useStore } from '@vd/domain/useStore';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';

const slides = numberedSlides('zippon.onboarding.', [
  picture(listings(0), 'flash', 'up'),
  picture(photo, 'star', 'heart'),
  picture(chat, 'bell', 'up'),
  picture(calendar, 'flash', 'check'),
]);

const ONBOARDINGS: Carousel = {
  sg: { en: slides },
  my: { en: slides },
  th: { th: slides, en: slides },
};

/** Introduces Zippon. */
export const ZipponOnboardingScreen = observer(() => {
  const { appState } = useStore();
  const { text } = useTheme();
  const { zipponOnboarding } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const navigation = useNavigation();
  const promise = { pattern: /up to 8X/, style: { fontFamily: text.bodyBold2.fontFamily } };

  const finish = () => {
    appState.hasZipponOnboardingShown = true;
    navigation.goBack();
  };
  return (
    <CarouselPages
      slides={useSlides(ONBOARDINGS)}
      look={zipponOnboarding}
      renderDescription={({ description = '' }) => (
        <Text
          style={zipponOnboarding.descriptions}
          isParsedText
          parsedTextProps={{ parse: [promise] }}
        >
          {formatMessage({ id: description })}
        </Text>
      )}
      onFinish={finish}
    />
  );
});
