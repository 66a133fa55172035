import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { ActionTip } from '@tessel/tip/ActionTip';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { MAX_BOX_WIDTH, MAX_TEXT_BOX_WIDTH } from './constants';
import { getArrowPlacement } from './getArrowPlacement';
import { type BoxSize, getPopoverPlacement, MAX_BOX_HEIGHT } from './getPopoverPlacement';
import { type Measurable, MeasurableProvider } from './MeasurableProvider';
import type { Measure } from './Measure';
import { OverlayModal } from './OverlayModal';
import { PointerIndicator } from './PointerIndicator';

type BoxProps = {
  placement?: string;
  text: string;
  buttonText?: string;
  withoutActionButton?: boolean;
  onDismiss: () => void;
};

export type PopoverProps = BoxProps & {
  isVisible: boolean;
  closeOnClickOutside?: boolean;
  /** The anchor: one element that takes a ref and a layout handler, such as a pressable icon. */
  children: Measurable;
};

/** A short text beside the element that it explains. */
export function Popover({ isVisible, closeOnClickOutside = true, children, ...box }: PopoverProps) {
  const [anchor, setAnchor] = useState<Measure>({ x: 0, y: 0, width: 0, height: 0 });
  return (
    <>
      <MeasurableProvider isMeasureChanged={isVisible} onMeasure={setAnchor}>
        {children}
      </MeasurableProvider>
      <OverlayModal
        aria-label={box.text}
        visible={isVisible}
        onRequestClose={box.onDismiss}
        onDismissable={closeOnClickOutside ? box.onDismiss : undefined}
      >
        <PopoverBox anchor={anchor} {...box} />
      </OverlayModal>
    </>
  );
}

function PopoverBox({
  anchor,
  placement = 'bottom-center',
  text,
  buttonText,
  withoutActionButton,
  onDismiss,
}: BoxProps & { anchor: Measure }) {
  const { color } = useTessel();
  const [size, setSize] = useState<BoxSize>();
  const measures = { placement, layoutMeasure: anchor, popoverLayoutMeasure: size };
  const finalPopoverPlacement = getPopoverPlacement(measures);
  const { top, left, direction } = finalPopoverPlacement;

  return (
    <ActionTip
      testID="tessel-popover"
      action={withoutActionButton ? undefined : buttonText}
      onAction={onDismiss}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
      onAccessibilityEscape={onDismiss}
      bubbleStyle={{ borderWidth: 1, borderColor: color('border/active/primary') }}
      style={[styles.box, { top, left }]}
    >
      {/* In large letters a long text needs more than the window. */}
      <ScrollView bounces={false} style={styles.text}>
        <Text typography="label/xs" color="text/active/tertiary">
          {text}
        </Text>
      </ScrollView>
      <PointerIndicator
        direction={direction}
        style={getArrowPlacement({ ...measures, finalPopoverPlacement })}
      />
    </ActionTip>
  );
}

const styles = StyleSheet.create({
  box: { position: 'absolute', maxWidth: MAX_BOX_WIDTH, maxHeight: MAX_BOX_HEIGHT },
  text: { flexGrow: 0, maxWidth: MAX_TEXT_BOX_WIDTH },
});
