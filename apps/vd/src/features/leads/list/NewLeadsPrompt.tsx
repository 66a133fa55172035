import { Button } from '@tessel/button';
import { ChevronUpSmallOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';

/** Leads to an enquiry that has come in above what the agent looks at. */
export function NewLeadsPrompt({ onPress }: { onPress: () => void }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View aria-live="polite" style={[styles.place, { bottom: spacing('x4') }]}>
      <Button onPress={onPress} {...injectViewId('new-leads-prompt')}>
        <Button.Icon>
          <ChevronUpSmallOutline />
        </Button.Icon>
        <Button.Text>{formatMessage({ id: 'leads.new_lead' })}</Button.Text>
      </Button>
    </View>
  );
}

const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', pointerEvents: 'box-none' },
});
