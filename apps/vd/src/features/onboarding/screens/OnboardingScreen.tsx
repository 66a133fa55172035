import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useSlides } from '@vd/domain/carousel/Carousel';
import { useOnboardingStyles } from '@vd/domain/carousel/styles';
import { openMainScreens } from '@vd/domain/session/openMainScreens';
import { useStore } from '@vd/domain/useStore';
import { Button } from '@vd/kit/Button';
import { BackButton } from '@vd/kit/headers/BackButton';
import { PageIndicator } from '@vd/kit/PageIndicator';
import { Text } from '@vd/kit/text/Text';
import { observer } from 'mobx-react-lite';
import { useWindowDimensions, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaView } from 'react-native-safe-area-context';
import { ONBOARDINGS } from '../app/ONBOARDINGS';
import { useStrip } from '../app/useStrip';

/** Introduces the app once, after the first login. */
export const OnboardingScreen = observer(() => {
  const store = useStore();
  const { colors } = useTheme();
  const { onboarding } = useOnboardingStyles();
  const { formatMessage } = useLocalize();
  const { width } = useWindowDimensions();
  const slides = useSlides(ONBOARDINGS);
  const { index, stripStyle, pulseStyle, handlePrev, moveTo } = useStrip(width);
  const text = (id = '') => formatMessage({ id });

  const finish = () => {
    store.appState.isNewInstall = false;
    openMainScreens(store);
  };
  const isLast = index >= slides.length - 1;
  const swipe = Gesture.Pan()
    .runOnJS(true)
    .activeOffsetX([-24, 24])
    .onEnd(({ translationX }) => {
      if (translationX > 0) handlePrev();
      else if (!isLast) moveTo(index + 1);
    });

  const background = slides[index]?.bgOnboarding ?? 'background';
  return (
    <SafeAreaView style={[onboarding.container, { backgroundColor: colors[background] }]}>
      <View style={onboarding.header}>
        {index > 0 && <BackButton id="onboarding-back" onPress={handlePrev} />}
        <View style={onboarding.gap} />
        <Button
          id="onboarding-skip"
          type={Button.types.Textonly}
          title={{ name: text('common.skip') }}
          onPress={finish}
        />
      </View>
      <GestureDetector gesture={swipe}>
        <Animated.View style={[onboarding.strip, { width: width * slides.length }, stripStyle]}>
          {slides.map(({ id, foreground: Foreground, title, description }, place) => (
            <Animated.View
              key={id}
              style={[onboarding.slide, { width }, pulseStyle]}
              aria-hidden={place !== index}
            >
              <View style={onboarding.picture}>{Foreground && <Foreground />}</View>
              <Text role="heading" type="h1" style={onboarding.text}>
                {text(title)}
              </Text>
              <Text type="bodyRegular1" style={onboarding.text}>
                {text(description)}
              </Text>
            </Animated.View>
          ))}
        </Animated.View>
      </GestureDetector>
      <View style={onboarding.footer}>
        <PageIndicator pages={slides.length} progress={index} />
        <Button
          id="onboarding-next"
          size={Button.sizes.Large}
          title={{ name: text(slides[index]?.cta) }}
          onPress={() => (isLast ? finish() : moveTo(index + 1))}
        />
      </View>
    </SafeAreaView>
  );
});
