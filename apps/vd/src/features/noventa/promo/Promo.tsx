import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Image } from '@vd/kit/Image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  interpolateColor,
  type SharedValue,
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { PROMO_MODULES, type PromoSlide } from '../content/PROMO_MODULES';

function PromoItem({ promo: { image, title } }: { promo: PromoSlide }) {
  const { spacing } = useTessel();
  return (
    <View style={{ width: useWindowDimensions().width, padding: spacing('x4') }}>
      <Image source={image} style={styles.picture} />
      <Text
        typography="label/m"
        style={{ paddingTop: spacing('x3'), paddingBottom: spacing('x8') }}
      >
        {title}
      </Text>
    </View>
  );
}

/** What the product has to offer, slide by slide. */
export function Promo() {
  const { width } = useWindowDimensions();
  const offset = useSharedValue(0);
  const currentIndex = useDerivedValue(() => Math.round(offset.value / width));
  const follow = useAnimatedScrollHandler((event) => {
    offset.value = event.contentOffset.x;
  });
  return (
    <View>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={follow}
      >
        {PROMO_MODULES.map((promo) => (
          <PromoItem key={promo.id} promo={promo} />
        ))}
      </Animated.ScrollView>
      <CarouselBullets length={PROMO_MODULES.length} currentIndex={currentIndex} />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { width: '100%', aspectRatio: 16 / 9, borderRadius: 12 },
});

function CarouselBulletsDot({
  index,
  activeIndex,
}: {
  index: number;
  activeIndex: SharedValue<number>;
}) {
  const { color } = useTessel();
  const colors = [color('fill/neutral/tertiary'), color('icon/active/primary')];
  const coloured = useAnimatedStyle(() => ({
    backgroundColor: withTiming(
      interpolateColor(activeIndex.value === index ? 1 : 0, [0, 1], colors),
    ),
  }));
  return <Animated.View style={[carouselBulletsStyles.dot, coloured]} />;
}

interface CarouselBulletsProps {
  length: number;
  currentIndex: SharedValue<number>;
}

/** A dot for every slide. They follow a swipe without waiting for the app. */
const CarouselBullets = ({ length, currentIndex }: CarouselBulletsProps) => (
  <Surface
    elevation="soft/down/small"
    borderRadius="large"
    style={[carouselBulletsStyles.bullets, { gap: useTessel().spacing('x2') }]}
  >
    {Array.from({ length }, (_, index) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: a slide has no other identity here
      <CarouselBulletsDot key={index} index={index} activeIndex={currentIndex} />
    ))}
  </Surface>
);

const carouselBulletsStyles = StyleSheet.create({
  dot: { width: 8, height: 8, borderRadius: 4 },
  bullets: { position: 'absolute', bottom: 16, left: 32, flexDirection: 'row', padding: 4 },
});
