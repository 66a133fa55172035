import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  disabledClear?: boolean;
  disabledApply?: boolean;
  onPressClear: () => void;
  onPressApply: () => void;
}

export function FilterFooter({ disabledClear, disabledApply, onPressClear, onPressApply }: Props) {
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      backgroundColor="surface"
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={[
        styles.row,
        { gap: spacing('x3'), padding: spacing('x4'), paddingBottom: spacing('x4') + bottom },
      ]}
    >
      <Button
        type="secondary"
        disabled={disabledClear}
        onPress={onPressClear}
        style={styles.button}
        {...injectViewId('filter-clear-button')}
      >
        <Button.Text>{formatMessage({ id: 'common.clear' })}</Button.Text>
      </Button>
      <Button
        disabled={disabledApply}
        onPress={onPressApply}
        style={styles.button}
        {...injectViewId('filter-apply-button')}
      >
        <Button.Text>{formatMessage({ id: 'common.apply' })}</Button.Text>
      </Button>
    </Surface>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row' }, button: { flex: 1 } });
