import { lazyScreen } from '@core/navigation';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import type { ManagedListing } from '@vd/domain/listing/ManagedListing';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { LinearGradient } from 'expo-linear-gradient';
import { type ComponentType, useEffect, useState } from 'react';
import Animated from 'react-native-reanimated';
import { isAIGenVideoFeatureExplored, setAIGenVideoFeatureExplored } from './aiVideoFeature';

/** Comes with a video player, which the list can do without. */
const AiVideoPanel = lazyScreen(async () => (await import('./AiVideoPanel')).AiVideoPanel);

/** The version of the feature that the agent has seen. */
const version = 1;

const VideoIcon = () => <IconDeskora name={IconDeskora.icons.Video} size={18} />;

/** Opens the video that was made of a listing. It shines until the agent has opened one. */
export function AiVideoButton({ listing }: { listing: ManagedListing }) {
  const { formatMessage } = useLocalize();
  const [isNew, setNew] = useState(false);
  const [isOpen, setOpen] = useState(false);

  useEffect(() => {
    isAIGenVideoFeatureExplored(version).then((isExplored) => setNew(!isExplored));
  }, []);

  const open = () => {
    setAIGenVideoFeatureExplored(version);
    setNew(false);
    setOpen(true);
  };

  return (
    <>
      <AnimatedButton
        title={formatMessage({ id: 'aivideo.title' })}
        IconComponent={VideoIcon}
        showAnimation={isNew}
        onPress={open}
      />
      {isOpen && <AiVideoPanel listing={listing} onClose={() => setOpen(false)} />}
    </>
  );
}

interface AnimatedButtonProps {
  title: string;
  onPress: () => void;
  IconComponent?: ComponentType;
  /** A band of light passes over it a few times. */
  showAnimation?: boolean;
}

// A line through the middle, at 140 degrees.
const start = { x: 0.18, y: 0.12 };
const end = { x: 0.82, y: 0.88 };
const stops = [0.07, 1] as const;

const band = ['transparent', 'rgba(255, 255, 255, 0.2)', 'transparent'] as const;
const shine = {
  animationName: {
    from: { transform: [{ translateX: -200 }] },
    to: { transform: [{ translateX: 200 }] },
  },
  animationDuration: '1500ms',
  animationDelay: '800ms',
  animationIterationCount: 6,
  animationDirection: 'alternate',
  animationTimingFunction: 'linear',
  animationFillMode: 'both',
} as const;

/** Leads to something new. */
function AnimatedButton({
  title,
  onPress,
  IconComponent,
  showAnimation = false,
}: AnimatedButtonProps) {
  const { colors } = useTheme();
  const { aiAnimationButton: styles } = useCardStyles();
  return (
    <Touchable
      id="ai-video-gen-button"
      accessibilityRole="button"
      activeOpacity={0.6}
      onPress={onPress}
      style={styles.container}
    >
      <LinearGradient
        colors={[colors.orange, colors.atomicTangerine]}
        locations={stops}
        start={start}
        end={end}
        style={styles.gradient}
      >
        {IconComponent && <IconComponent />}
        <Text style={styles.title}>{title}</Text>
        {showAnimation && (
          <Animated.View style={[styles.shine, shine]}>
            <LinearGradient
              colors={band}
              start={{ x: 0, y: 0.5 }}
              end={{ x: 1, y: 0.5 }}
              style={styles.band}
            />
          </Animated.View>
        )}
      </LinearGradient>
    </Touchable>
  );
}
