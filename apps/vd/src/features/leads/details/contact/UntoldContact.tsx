import { Alert } from '@tessel/alert';
import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';

interface Props {
  isTelling: boolean;
  onPress: () => void;
}

/** The service does not know that the agent has contacted the enquirer. */
export function UntoldContact({ isTelling, onPress }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Alert color="orange" style={{ marginHorizontal: spacing('x4'), marginBottom: spacing('x2') }}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.BodyText>
          {formatMessage({ id: 'lead.details.not_marked' })}
        </Alert.Layout.BodyText>
      </Alert.Layout>
      <Button small type="secondary" loading={isTelling} onPress={onPress}>
        <Button.Text>{formatMessage({ id: 'common.retry' })}</Button.Text>
      </Button>
    </Alert>
  );
}
