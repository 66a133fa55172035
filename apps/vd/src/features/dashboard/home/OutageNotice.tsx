import { Alert } from '@tessel/alert';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';

/** Says which services are out of order, until the agent has read it. */
export const OutageNotice = observer(() => {
  const { outageCommMessage } = useStore().outage;
  const { home } = useTheme();
  const { formatMessage } = useLocalize();
  const [readMessage, setReadMessage] = useState<string>();
  if (!outageCommMessage || outageCommMessage === readMessage) return null;
  return (
    <Alert color="orange" testID="outage-notice" style={home.notice}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.BodyText numberOfLines={0}>{outageCommMessage}</Alert.Layout.BodyText>
      </Alert.Layout>
      <Alert.CloseButton
        aria-label={formatMessage({ id: 'outage.btn.dismiss' })}
        onPress={() => setReadMessage(outageCommMessage)}
      />
    </Alert>
  );
});
