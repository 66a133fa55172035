import { Button } from '@tessel/button';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { TooltipProps } from './Tooltip';
import { Tooltip } from './Tooltip';

/** The overlay finds its place in the window, so each one opens by itself. */
function Shown({ label, style, ...tooltip }: TooltipProps & { label: string; style?: object }) {
  const [isCompleted, setCompleted] = useState(true);
  return (
    <View style={style}>
      <Tooltip {...tooltip} completed={isCompleted} onDissmiss={() => setCompleted(true)}>
        <Button small type="secondary" onPress={() => setCompleted(false)}>
          <Button.Text>{label}</Button.Text>
        </Button>
      </Tooltip>
    </View>
  );
}

const text = 'See at a glance how your listing does against similar ones nearby.';
const store = (children: ReactNode) => (
  <StoreProvider value={new AppStore()}>
    <View style={styles.column}>{children}</View>
  </StoreProvider>
);

export const Directions = () =>
  store(
    <>
      <Shown label="Below" text={text} steps={{ currentStep: 1, totalSteps: 3 }} />
      <Shown label="Below, right" text={text} style={styles.end} withoutActionButton />
      <Shown label="Above" text={text} arrowDirection="down" withoutCloseButton />
    </>,
  );

const styles = StyleSheet.create({
  column: { alignItems: 'flex-start', gap: 120, paddingVertical: 120 },
  end: { alignSelf: 'flex-end' },
});
