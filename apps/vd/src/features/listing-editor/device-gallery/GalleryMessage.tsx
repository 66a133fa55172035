import { useLocalize } from '@vd/base/locale/useLocalize';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';
import { useGalleryStyles } from './useGalleryStyles';

interface GalleryMessageProps {
  /** The key of the text. */
  message: string;
  onRetry: () => void;
}

/** In the place of pictures that are not there, or that the phone doesn't hand out. */
export function GalleryMessage({ message, onRetry }: GalleryMessageProps) {
  const styles = useGalleryStyles();
  const { formatMessage } = useLocalize();
  return (
    <View style={styles.message.container}>
      <Text style={styles.message.text}>{formatMessage({ id: message })}</Text>
      <Button
        type={Button.types.Bordered}
        title={{ name: formatMessage({ id: 'common.retry' }) }}
        onPress={onRetry}
      />
    </View>
  );
}
