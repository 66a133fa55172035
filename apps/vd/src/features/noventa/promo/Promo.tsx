import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Image } from '@vd/kit/image';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useDerivedValue,
  useSharedValue,
} from 'react-native-reanimated';
import { PROMO_MODULES, type PromoSlide } from '../content/PROMO_MODULES';
import { CarouselBullets } from './CarouselBullets';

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
