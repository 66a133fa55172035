import { Button } from '@tessel/button';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { View } from 'react-native';

interface Props {
  show: boolean;
  onCloseClick: () => void;
}

/** Tells where the link to the file can be found. */
export function DownloadSuccessBottomSheet({ show, onCloseClick }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <BottomModalView
      id="leads-download-success"
      isVisible={show}
      title={formatMessage({ id: 'lead.download.success.title' })}
      onClosePress={onCloseClick}
      onDismiss={onCloseClick}
      onBackButtonPress={onCloseClick}
    >
      <View style={{ gap: spacing('x4') }}>
        <Text typography="body/s">{formatMessage({ id: 'lead.download.success.desc' })}</Text>
        <Button onPress={onCloseClick}>
          <Button.Text>{formatMessage({ id: 'common.ok' })}</Button.Text>
        </Button>
      </View>
    </BottomModalView>
  );
}
