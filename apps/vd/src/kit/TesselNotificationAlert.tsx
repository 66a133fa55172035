import { Alert, type AlertProps } from '@tessel/alert';
import { useLocalize } from '@vd/base/locale/useLocalize';

const colors = { error: 'red', warning: 'orange', success: 'green', info: 'light' } as const;

export interface TesselNotificationAlertProps extends Pick<AlertProps, 'style'> {
  type: keyof typeof colors;
  title: string;
  caption?: string;
  numberOfLinesCaption?: number;
  onClose?: () => void;
}

/** Says how something went, until the agent closes it. */
export function TesselNotificationAlert({
  type,
  title,
  caption,
  numberOfLinesCaption,
  style,
  onClose,
}: TesselNotificationAlertProps) {
  const { formatMessage } = useLocalize();
  return (
    <Alert color={colors[type]} style={style}>
      <Alert.Icon />
      <Alert.Layout>
        <Alert.Layout.Title>{title}</Alert.Layout.Title>
        {!!caption && (
          <Alert.Layout.BodyText numberOfLines={numberOfLinesCaption}>
            {caption}
          </Alert.Layout.BodyText>
        )}
      </Alert.Layout>
      <Alert.CloseButton aria-label={formatMessage({ id: 'kit.close' })} onPress={onClose} />
    </Alert>
  );
}
