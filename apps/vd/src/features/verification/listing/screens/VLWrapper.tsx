import { Button, type ButtonProps } from '@tessel/button';
import { Divider } from '@tessel/divider';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/injectViewId';
import type { PropsWithChildren } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { VL_AUTOMATION_IDS } from '../VL_AUTOMATION_IDS';

interface FooterAction extends ButtonProps {
  label: string;
  testId: string;
}

const shortLabel = 6;

/** Buttons stand side by side only when their labels are short. */
function VLApplicationFooter({ actions }: { actions: FooterAction[] }) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const isStacked = actions.length > 1 && actions.some(({ label }) => label.length > shortLabel);
  return (
    <View
      {...injectViewId(VL_AUTOMATION_IDS.MODAL_FOOTER)}
      style={[
        !isStacked && styles.row,
        { gap: spacing('x3'), padding: spacing('x4'), paddingBottom: bottom + spacing('x4') },
      ]}
    >
      {actions.map(({ label, testId, ...button }) => (
        <Button
          key={testId}
          {...injectViewId(testId)}
          {...button}
          style={!isStacked && styles.share}
        >
          <Button.Text testID={`${testId}-text`}>{label}</Button.Text>
        </Button>
      ))}
    </View>
  );
}

interface Props extends PropsWithChildren {
  id: string;
  actions: FooterAction[];
}

/** A page of the flow, with what can be done on it. */
export function VLWrapper({ id, actions, children }: Props) {
  const { color, spacing } = useTessel();
  return (
    <View style={[styles.page, { backgroundColor: color('fill/neutral/secondary') }]}>
      <ScrollView
        {...injectViewId(id)}
        contentContainerStyle={{ gap: spacing('x4'), padding: spacing('x4') }}
      >
        {children}
      </ScrollView>
      {actions.length > 0 && (
        <>
          <Divider />
          <VLApplicationFooter actions={actions} />
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  row: { flexDirection: 'row' },
  share: { flex: 1 },
});
