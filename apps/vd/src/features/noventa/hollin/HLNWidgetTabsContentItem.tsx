import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import blurOverlay from '@vd/kit/artwork/packed/blurOverlay.svg';
import { Image } from '@vd/kit/Image';
import { StyleSheet, View } from 'react-native';

interface Props {
  name: string;
  /** Otherwise the line cannot be read. */
  isSubscribed: boolean;
  value: number;
  type: string;
}

/** A home and how its price grows. */
export function HLNWidgetTabsContentItem({ name, isSubscribed, value, type }: Props) {
  const { color, spacing } = useTessel();
  // The last word of a condominium's address is its unit.
  const shownName = type === 'CONDO' ? name.split(' ').at(-1) : name;
  const hidden = !isSubscribed && { 'aria-hidden': true };
  return (
    <View
      {...hidden}
      style={[
        styles.line,
        { gap: spacing('x2'), paddingHorizontal: spacing('x4'), paddingVertical: spacing('x2') },
      ]}
    >
      <View style={[styles.dot, { backgroundColor: color('text/active/primary') }]} />
      <Text typography="body/xs" style={styles.name}>
        {shownName}
      </Text>
      <Text
        typography="label/s"
        color={value < 0 ? 'text/error/primary' : 'text/success/primary'}
      >{`${value < 0 ? '' : '+'}${Math.round(value * 100)}%`}</Text>
      {!isSubscribed && <Image source={blurOverlay} style={styles.blur} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center' },
  dot: { width: 5, height: 5, borderRadius: 2.5 },
  name: { flex: 1 },
  blur: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
});
