import { useNavigation } from '@react-navigation/native';
import { useAdProductStyles } from '@vd/features/ad-products/styles';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { useSlides } from '../carousel/Carousel';
import { CarouselPages } from '../carousel/CarouselPages';
import { ONBOARDINGS } from './ONBOARDINGS';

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
