import { type IconName, Icons } from '@vd/base/constants/Icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import type { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { Button } from '@vd/kit/Button';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { PageIndicator } from '@vd/kit/PageIndicator';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type ReactNode, useEffect, useEffectEvent, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  useWindowDimensions,
  View,
} from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { Slide } from './Carousel';
import { useOnboardingStyles } from './styles';

interface Props {
  slides: readonly Slide[];
  look: ReturnType<typeof useAdProductStyles>['zipponOnboarding'];
  /** Draws the description of a slide, if it is more than its text. */
  renderDescription?: (slide: Slide) => ReactNode;
  /** The agent has seen enough. */
  onFinish: () => void;
}

/** Introduces something on pages that the agent turns by swiping or by the arrows. */
export function CarouselPages({ slides, look, renderDescription, onFinish }: Props) {
  const { carousel } = useOnboardingStyles();
  const { formatMessage } = useLocalize();
  const { width } = useWindowDimensions();
  const strip = useRef<ScrollView>(null);
  const [state, setState] = useState(() => getPageState(0, width, slides.length));
  const { page, leftDisabled, rightDisabled } = state;

  const scrollViewOnScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
    setState(getPageState(nativeEvent.contentOffset.x, width, slides.length));

  // A market or a language may have nothing to introduce.
  const leave = useEffectEvent(onFinish);
  const isEmpty = slides.length === 0;
  useEffect(() => {
    if (isEmpty) leave();
  }, [isEmpty]);

  const text = (id = '') => id && formatMessage({ id });
  const renderPage = (slide: Slide) => {
    const { id, title, description, foreground: Foreground } = slide;
    return (
      <View key={id} style={[look.pageContainer, { width }]}>
        <Text type={Text.types.Headline6} style={carousel.title}>
          {text(title)}
        </Text>
        <View style={look.centerImage}>{Foreground && <Foreground />}</View>
        <Text type={Text.types.ParaRegular2} style={look.descriptions}>
          {renderDescription?.(slide) ?? text(description)}
        </Text>
      </View>
    );
  };

  const renderArrow = (icon: IconName, label: string, isDisabled: boolean, step: 1 | -1) => (
    <Touchable
      aria-label={text(label)}
      disabled={isDisabled}
      hitSlop={12}
      onPress={() => strip.current?.scrollTo({ x: (page + step) * width })}
    >
      <IconDeskora
        name={icon}
        style={[
          carousel.arrow,
          step < 0 && carousel.leftArrow,
          isDisabled && carousel.disabledArrow,
        ]}
      />
    </Touchable>
  );

  const isLast = page === slides.length - 1;
  return (
    <SafeAreaView style={carousel.container}>
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        onScroll={scrollViewOnScroll}
      >
        {slides.map(renderPage)}
      </ScrollView>
      <View style={carousel.footer}>
        <View style={carousel.turn}>
          {renderArrow(Icons.ChevronRight, 'onboarding.previous', leftDisabled, -1)}
          <PageIndicator pages={slides.length} progress={page} />
          {renderArrow(Icons.ChevronRight, 'common.next', rightDisabled, 1)}
        </View>
        <Button
          id="onboarding-finish"
          type={isLast ? Button.types.Primary : Button.types.Textonly}
          size={Button.sizes.Large}
          title={{ name: text(slides[page]?.cta) }}
          onPress={onFinish}
        />
      </View>
    </SafeAreaView>
  );
}

/** Which slide shows, and which of the arrows lead nowhere from it. */
export function getPageState(offset: number, width: number, slides: number) {
  const page = Math.round(offset / width);
  return {
    page,
    leftDisabled: page === 0,
    rightDisabled: page !== 0 && page === slides - 1,
  };
}
