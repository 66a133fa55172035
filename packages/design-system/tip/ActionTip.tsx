import { Button } from '@tessel/button';
import { Tip, type TipProps } from './Tip';

// On their own, since the start, which shows the other tips, loads no buttons.

export const TipAction = ({ text, onPress }: { text: string; onPress?: () => void }) => (
  <Button small type="light" onPress={onPress} style={{ alignSelf: 'flex-start' }}>
    <Button.Text>{text}</Button.Text>
  </Button>
);

export interface ActionTipProps extends TipProps {
  action?: string;
  onAction?: () => void;
}

/** A tip that leads on. */
export const ActionTip = ({ action, onAction, children, ...tip }: ActionTipProps) => (
  <Tip {...tip}>
    {children}
    {!!action && <TipAction text={action} onPress={onAction} />}
  </Tip>
);
