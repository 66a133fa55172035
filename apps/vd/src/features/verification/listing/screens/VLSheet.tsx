import { Button } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/bottom-modal';
import { injectViewId } from '@vd/kit/test-ids';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

interface Props extends PropsWithChildren {
  id: string;
  title: string;
  isVisible: boolean;
  /** The owner is to hide it. */
  onClose: () => void;
  /** It is gone, however it was closed. */
  onClosed?: () => void;
  action?: { testId: string; label: string; onPress: () => void };
}

/** A text over the page, with one thing to do about it at most. */
export function VLSheet({ id, title, isVisible, onClose, onClosed, action, children }: Props) {
  const { spacing } = useTessel();
  return (
    <BottomModalView
      title={title}
      isVisible={isVisible}
      onClosePress={onClose}
      onDismiss={() => {
        onClose();
        onClosed?.();
      }}
    >
      <View {...injectViewId(id)} style={{ gap: spacing('x4') }}>
        {children}
        {action && (
          <Button {...injectViewId(action.testId)} onPress={action.onPress}>
            <Button.Text>{action.label}</Button.Text>
          </Button>
        )}
      </View>
    </BottomModalView>
  );
}
