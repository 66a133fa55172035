import { Alert } from '@tessel/alert';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import type { ReactElement } from 'react';

interface Props {
  testID?: string;
  icon: ReactElement;
  title: string;
  body: string;
  button: { label: string; onPress: () => void };
  onClose: () => void;
}

/** Tells agents of something that they may not know, with a way to try it. */
export function EducationBanner({ testID, icon, title, body, button, onClose }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Alert color="light" testID={testID}>
      <Alert.Icon>{icon}</Alert.Icon>
      <Alert.Layout>
        <Alert.Layout.Title>{title}</Alert.Layout.Title>
        <Alert.Layout.BodyText>{body}</Alert.Layout.BodyText>
        <Button
          small
          type="secondary"
          onPress={button.onPress}
          style={{ alignSelf: 'flex-start', marginTop: spacing('x1') }}
        >
          <Button.Text>{button.label}</Button.Text>
        </Button>
      </Alert.Layout>
      <Alert.CloseButton aria-label={formatMessage({ id: 'kit.close' })} onPress={onClose} />
    </Alert>
  );
}
