/*
 * Shows an agent's photo as a circle with a frame laid over it and the children below.
 * ProfilePhoto settles one side length and hands it to both the picture and Frame, so that the two
 * cover the same square. Without a source, an avatar icon stands in for the photo. A click handler
 * makes the whole a button; otherwise it is disabled and announced as an image.
 */
import { Icon } from '@tessel/icon';
import { PeopleCircleUserPersonAvatar2Fill } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { FrameType } from './FrameType';
import { CALL_NOW_FRAME_SVG } from './framing/callNowFrame';

interface Props {
  src?: string;
  frameType?: FrameType;
  size?: keyof typeof sides;
  isXxl?: boolean;
  onClick?: () => void;
  /** What screen readers say of it. */
  accessibilityLabel?: string;
  isSelected?: boolean;
  testID?: string;
  /** Stands beneath the photo. */
  children?: ReactNode;
}

/**
 * Props takes its permitted sizes from these keys, so a new entry here also becomes a new value of
 * the size prop.
 */
const sides = { lg: 72, xl: 112 };
/**
 * Replaces the size prop when isXxl is set. It also serves as the radius of the round style, where
 * it is at least half of each side, so the smaller photos are circles too.
 */
const xxlSide = 240;

function Frame({ frameType, side }: { frameType: FrameType; side: number }) {
  const { color } = useTessel();
  if (frameType === FrameType.CallNow) {
    return (
      <View style={StyleSheet.absoluteFill}>
        <SvgXml xml={CALL_NOW_FRAME_SVG} width={side} height={side} />
      </View>
    );
  }
  if (frameType !== FrameType.Teal) return null;
  // A fortieth of the side, but at least 3: sides of 72 and 112 give 1.8 and 2.8, hence 3, while
  // 240 gives 6.
  const ring = { borderWidth: Math.max(side / 40, 3), borderColor: color('fill/brand/teal') };
  return <View style={[StyleSheet.absoluteFill, styles.round, ring]} />;
}

/** The agent's photo in its frame. */
export function ProfilePhoto({
  src,
  frameType = FrameType.Default,
  size = 'lg',
  isXxl = false,
  onClick,
  accessibilityLabel,
  isSelected,
  testID,
  children,
}: Props) {
  const { color } = useTessel();
  const side = isXxl ? xxlSide : sides[size];
  return (
    <Pressable
      disabled={!onClick}
      onPress={onClick}
      accessibilityRole={onClick ? 'button' : 'image'}
      accessibilityLabel={accessibilityLabel}
      accessibilityState={{ selected: isSelected }}
      testID={testID}
      style={styles.centered}
    >
      <View style={{ width: side, height: side }}>
        <View
          style={[
            styles.round,
            styles.photo,
            { backgroundColor: color('fill/neutral/tertiary'), width: side, height: side },
          ]}
        >
          {src ? (
            <TesselImage src={src} objectFit="cover" />
          ) : (
            <Icon
              icon={PeopleCircleUserPersonAvatar2Fill}
              color="icon/neutral/primary"
              width={side * 0.8}
              height={side * 0.8}
            />
          )}
        </View>
        <Frame frameType={frameType} side={side} />
      </View>
      {children}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  centered: { alignItems: 'center', gap: 8 },
  round: { borderRadius: xxlSide },
  photo: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
});
