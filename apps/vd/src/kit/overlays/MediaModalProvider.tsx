import { Covered } from '@core/sheets/Covered';
import { useBackHandler } from '@vd/base/hooks/useBackHandler';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { type MediaModalEntry, mediaModalContext } from '@vd/base/overlays/mediaModalContext';
import { styleGroups } from '@vd/base/theme/styleGroups';
import { themedStyles } from '@vd/base/theme/themedStyles';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type PropsWithChildren, useCallback, useMemo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  useAnimatedStyle,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';

const timing = { duration: 300, easing: Easing.inOut(Easing.ease) };

/** The sheet of the media screens, from which an agent chooses what to do. */
export function MediaModalProvider({ children }: PropsWithChildren) {
  const [rows, setRows] = useState<MediaModalEntry[]>();
  const [isOpen, setOpen] = useState(false);
  /** From hidden, 0, to shown, 1. */
  const progress = useSharedValue(0);

  const modal = useMemo(
    () => ({
      show(entries: MediaModalEntry[]) {
        setRows(entries);
        setOpen(true);
        progress.value = withTiming(1, timing);
      },
      close() {
        setOpen(false);
        progress.value = withTiming(0, timing, (isFinished) => {
          // Shown again meanwhile, it stays.
          if (isFinished) scheduleOnRN(setRows, undefined);
        });
      },
    }),
    [progress],
  );

  return (
    <mediaModalContext.Provider value={modal}>
      <Covered
        isModal={isOpen}
        layer={rows && <Sheet rows={rows} progress={progress} close={modal.close} />}
      >
        {children}
      </Covered>
    </mediaModalContext.Provider>
  );
}

interface SheetProps {
  rows: MediaModalEntry[];
  progress: { value: number };
  close: () => void;
}

function Sheet({ rows, progress, close }: SheetProps) {
  const { sheet: styles } = useSheetStyles();
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  const dimmed = useAnimatedStyle(() => ({ opacity: 0.3 * progress.value }));
  const risen = useAnimatedStyle(() => ({
    transform: [{ translateY: 200 * (1 - progress.value) }],
  }));
  useBackHandler(
    useCallback(() => {
      close();
      return true;
    }, [close]),
  );
  return (
    <View {...injectViewId('media-screen-modal')} style={styles.cover}>
      <Animated.View style={[styles.backdrop, dimmed]}>
        <Touchable
          accessibilityRole="button"
          accessibilityLabel={formatMessage({ id: 'kit.close' })}
          style={StyleSheet.absoluteFill}
          onPress={close}
        />
      </Animated.View>
      <Animated.View style={[styles.panel, { paddingBottom: 16 + bottom }, risen]}>
        {rows.map(({ title, onPress, withArrow }) => (
          <Touchable key={title} accessibilityRole="button" onPress={onPress} style={styles.row}>
            <Text type={Text.types.BodyRegular1} style={styles.title}>
              {title}
            </Text>
            {withArrow && (
              <IconDeskora name={IconDeskora.icons.ChevronRight} style={styles.arrowIcon} />
            )}
          </Touchable>
        ))}
      </Animated.View>
    </View>
  );
}

const useSheetStyles = themedStyles(({ colors, icon, ...box }) =>
  styleGroups({
    sheet: {
      cover: { ...box.overlay, justifyContent: 'flex-end' },
      backdrop: { ...box.overlay, backgroundColor: colors.black },
      panel: box.sheet,
      row: { ...box.spread, minHeight: 48, gap: 12 },
      title: { flexShrink: 1, color: colors.textPrimary },
      arrowIcon: icon(16, colors.textThird),
    },
  }),
);
