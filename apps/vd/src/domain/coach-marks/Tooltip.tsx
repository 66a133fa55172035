import { MeasurableProvider, type Measure, OverlayModal } from '@tessel/popover';
import { PointerIndicator } from '@tessel/tip';
import { ActionTip } from '@tessel/tip/ActionTip';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Platform } from '@vd/base/theme/Platform';
import { useStore } from '@vd/domain/useStore';
import { injectViewId } from '@vd/kit/injectViewId';
import { observer } from 'mobx-react-lite';
import { type ReactNode, useCallback, useEffect, useRef, useState } from 'react';
import { DeviceEventEmitter, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { MAX_BOX_WIDTH, type Measures } from './Measures';
import { placeOnScreen } from './placeOnScreen';

export interface TooltipProps
  extends Pick<Measures, 'arrowDirection' | 'customMeasurement' | 'showInMiddle'> {
  /** The element that it explains. */
  children?: ReactNode;
  completed?: boolean;
  /** Its place in the tour of the whole app; without one it does not wait for its turn. */
  order?: number;
  text?: string;
  actionText?: string;
  withoutCloseButton?: boolean;
  withoutActionButton?: boolean;
  onPressAction?: () => void;
  closeOnClickOutside?: boolean;
  steps?: { currentStep: number; totalSteps: number };
  onDissmiss?: () => void;
}

/** A coach mark: points at an element, and leads on to the next one. */
export const Tooltip = observer(
  ({
    children,
    completed = false,
    order,
    text,
    actionText,
    withoutCloseButton = false,
    withoutActionButton = false,
    onPressAction,
    closeOnClickOutside = true,
    steps,
    onDissmiss,
    arrowDirection = 'up',
    ...placement
  }: TooltipProps) => {
    const { tooltipStore, appState, leads, features } = useStore();
    const { formatMessage } = useLocalize();
    const insets = useSafeAreaInsets();
    const [boxHeight, setBoxHeight] = useState<number>();
    const { isVisible, hide, place, onMeasure } = useShowCheck({
      isSuppressed: completed || appState.isAutomationMode || !!leads.fetchInfo.error,
      isTurn: order === undefined || order === tooltipStore.currentStep,
      currentStep: tooltipStore.currentStep,
    });

    const dismiss = () => {
      hide();
      tooltipStore.completedOnce = true;
      onDissmiss?.();
    };
    const goOn = () => {
      // The second hint of the tour speaks of the settings that this flag brings.
      const isNextMissing =
        tooltipStore.currentStep === 1 && !features.data['rvx-notification-settings'];
      tooltipStore.currentStep += isNextMissing ? 2 : 1;
      onPressAction?.();
      hide();
    };

    const placed = placeOnScreen({
      ...placement,
      insets,
      arrowDirection,
      layoutMeasure: place,
      tooltipLayoutMeasure: boxHeight === undefined ? undefined : { height: boxHeight },
    });

    return (
      <>
        {children && (
          <MeasurableProvider isMeasureChanged={isVisible} onMeasure={onMeasure}>
            <View collapsable={false}>{children}</View>
          </MeasurableProvider>
        )}
        <OverlayModal
          aria-label={text}
          visible={isVisible}
          onDismissable={closeOnClickOutside ? dismiss : undefined}
          onRequestClose={closeOnClickOutside || !withoutCloseButton ? dismiss : undefined}
        >
          <PointerIndicator
            direction={placed.arrowDirection}
            style={[styles.arrow, placed.arrow]}
          />
          <ActionTip
            testID="coach-mark"
            step={
              steps &&
              formatMessage(
                { id: 'common.amountOfTotal' },
                { amount: steps.currentStep, total: steps.totalSteps },
              )
            }
            text={text}
            action={
              withoutActionButton ? undefined : (actionText ?? formatMessage({ id: 'common.next' }))
            }
            onAction={goOn}
            onClose={withoutCloseButton ? undefined : dismiss}
            closeButton={injectViewId('tooltip-close-button')}
            isCrossStrong={withoutActionButton && !closeOnClickOutside}
            onLayout={({ nativeEvent }) => setBoxHeight(nativeEvent.layout.height)}
            style={[styles.box, placed.box]}
          />
        </OverlayModal>
      </>
    );
  },
);
Tooltip.displayName = 'Tooltip';

const styles = StyleSheet.create({
  arrow: { alignSelf: 'flex-start' },
  box: { width: MAX_BOX_WIDTH },
});

/** So that a scroll is looked at once it has come to rest. */
const restTime = 100;
/** A target this close to the bottom of the screen leaves no room for its coach mark. */
const bottomMargin = 100;

const nowhere: Measure = { x: 0, y: 0, width: 0, height: 0 };

interface Conditions {
  isSuppressed: boolean;
  isTurn: boolean;
  /** Every change looks at the target anew, as the same one may carry the next hint. */
  currentStep: number;
}

/** Shows a coach mark when it is its turn and its target is on the screen, also after a scroll. */
function useShowCheck({ isSuppressed, isTurn, currentStep }: Conditions) {
  const [isVisible, setVisible] = useState(false);
  const [target, setTarget] = useState({ ...nowhere, scrolledTo: 0 });
  const [shownAt, setShownAt] = useState(0);
  const scrolledTo = useRef(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new step looks at the target again
  useEffect(() => {
    let rest: ReturnType<typeof setTimeout>;
    const check = () => {
      clearTimeout(rest);
      rest = setTimeout(() => {
        const y = target.y + target.scrolledTo - scrolledTo.current;
        const isInView = y > 0 && y < Platform.deviceHeight - bottomMargin;
        if (isSuppressed || !isTurn || !target.width || !isInView) return;
        setShownAt(y);
        setVisible(true);
      }, restTime);
    };
    check();
    const scrolls = DeviceEventEmitter.addListener('globalScroll', (place: { y: number }) => {
      scrolledTo.current = place.y;
      check();
    });
    return () => {
      clearTimeout(rest);
      scrolls.remove();
    };
  }, [target, isSuppressed, isTurn, currentStep]);

  // Anew when it shows: what loads above the target moves it without a layout of its own.
  const onMeasure = useCallback(
    (measure: Measure) => setTarget({ ...measure, scrolledTo: scrolledTo.current }),
    [],
  );

  return {
    isVisible: isVisible && !isSuppressed,
    hide: () => setVisible(false),
    /** Where the target is now; what was measured stays as it is. */
    place: { ...target, y: shownAt },
    onMeasure,
  };
}
