import { useLocalize } from '@vd/base/locale/useLocalize';
import { SomethingWrong } from '@vd/kit/artwork/pictures/SomethingWrong';
import { Button } from '@vd/kit/Button';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { StyleSheet, View } from 'react-native';

/** Stands in the place of a campaign that could not be loaded. */
export function ErrorView({ onRetry }: { onRetry: () => void }) {
  const { formatMessage } = useLocalize();
  return (
    <View style={styles.container} {...injectViewId('error-container')}>
      <View {...injectViewId('error-image')}>
        <SomethingWrong />
      </View>
      <Text role="heading" id="error-title" type={Text.types.H3}>
        {formatMessage({ id: 'oops.sorry' })}
      </Text>
      <Text id="error-description" type={Text.types.BodyRegular2} style={styles.description}>
        {formatMessage({ id: 'something.wrong.try.again.later' })}
      </Text>
      <Button
        id="error-retry"
        type={Button.types.Bordered}
        title={{ name: formatMessage({ id: 'netinfo.btn.try.again' }) }}
        onPress={onRetry}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  container: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 12, padding: 24 },
  description: { textAlign: 'center' },
});
