import { BottomModalWrapper } from '@core/sheets';
import { openStore } from '@platform/storage/openStore';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useRef, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
// By the library of the sheet's own gesture, which would otherwise take the finger from it.
import { ScrollView } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { ModalFooter } from '../ModalFooter';
import { CarouselPagination } from '../trending/CarouselPagination';
import { useTexts } from '../useTexts';
import { IntroSlide } from './IntroSlide';

const slides = ['search', 'compare', 'report'];

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    sheet: {
      gap: spacing('x4'),
      paddingTop: spacing('x3'),
      borderTopLeftRadius: 24,
      borderTopRightRadius: 24,
      backgroundColor: color('fill/neutral/secondary'),
      boxShadow: '0 -4px 16px rgba(0, 0, 0, 0.12)',
    },
    handle: {
      alignSelf: 'center',
      width: 32,
      height: 4,
      borderRadius: 2,
      backgroundColor: color('border/active/primary'),
    },
    title: { textAlign: 'center' },
  }),
);

const kelpioStorage = openStore('kelpio');

const KelpioStorageKey = {
  /** True once the agent has been through the introduction. */
  IntroCompleted: 'kelpio-intro-completed',
} as const;

/** Introduces the transaction data until the agent has seen it. */
export function KelpioIntroBottomSheet() {
  const styles = stylesOf(useTessel());
  const t = useTexts();
  const { width } = useWindowDimensions();
  const pager = useRef<ScrollView>(null);
  const scrollX = useSharedValue(0);
  const [slide, setSlide] = useState(0);
  const [isVisible, setVisible] = useState(
    () => !kelpioStorage.getBoolean(KelpioStorageKey.IntroCompleted),
  );
  const isLast = slide === slides.length - 1;

  /** However the agent leaves it, once is enough. */
  const complete = () => {
    kelpioStorage.set(KelpioStorageKey.IntroCompleted, true);
    setVisible(false);
  };

  return (
    <BottomModalWrapper isVisible={isVisible} onDismiss={complete} contentStyle={styles.sheet}>
      <View style={styles.handle} />
      <Text typography="title/xs" role="heading" style={styles.title}>
        {t('intro.title')}
      </Text>
      <ScrollView
        ref={pager}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          scrollX.value = nativeEvent.contentOffset.x;
          setSlide(Math.round(nativeEvent.contentOffset.x / width));
        }}
      >
        {slides.map((name) => (
          <IntroSlide key={name} name={name} width={width} />
        ))}
      </ScrollView>
      <CarouselPagination total={slides.length} scrollX={scrollX} itemWidth={width} />
      <ModalFooter
        secondary={{ label: t('intro.skip'), onPress: complete }}
        primary={{
          label: t(isLast ? 'intro.start' : 'intro.next'),
          onPress: () =>
            isLast ? complete() : pager.current?.scrollTo({ x: (slide + 1) * width }),
        }}
      />
    </BottomModalWrapper>
  );
}
