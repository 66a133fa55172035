import { Button } from '@tessel/button';
import { Image } from '@tessel/image';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import thumbsUpBanner from '@vd/artwork/packed/thumbsUpBanner.svg';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { FeedbackOutcomeProps } from './FeedbackErrorAlert';

/** Thanks the agent on a page of its own. */
export function FeedbackSuccessView({
  titleTranslationId,
  descriptionTranslationId,
  onClose,
}: FeedbackOutcomeProps) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  return (
    <Surface backgroundColor="surface" style={styles.page}>
      <View style={[styles.thanks, { gap: spacing('x3'), padding: spacing('x6') }]}>
        <Image
          source={thumbsUpBanner}
          alt="Thumbs Up Banner"
          contentFit="contain"
          style={styles.picture}
        />
        <Text typography="label/l" style={styles.text}>
          {formatMessage({ id: titleTranslationId })}
        </Text>
        <Text typography="body/xs" style={styles.text}>
          {formatMessage({ id: descriptionTranslationId })}
        </Text>
      </View>
      <Surface
        elevation="soft/up/large"
        style={{ padding: spacing('x4'), paddingBottom: spacing('x4') + bottom }}
      >
        <Button onPress={onClose}>
          <Button.Text>{formatMessage({ id: 'common.done' })}</Button.Text>
        </Button>
      </Surface>
    </Surface>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  thanks: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  picture: { width: '100%', height: 180 },
  text: { textAlign: 'center' },
});
