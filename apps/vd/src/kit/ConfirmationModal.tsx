import { usePressPause } from '@platform/presses/usePressPause';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/BottomModalView';
import type { BottomShelfProps } from '@vd/kit/BottomShelf';
import { BottomShelf } from '@vd/kit/BottomShelf';
import type { ReactNode } from 'react';

export interface ConfirmationModalProps extends BottomShelfProps {
  isVisible: boolean;
  title: string;
  /** However the agent closes the sheet. */
  onClosePress?: () => void;
  onBackButtonPress?: () => void;
  children?: ReactNode;
}

/** Asks before something is done. Its buttons leave it open: its owner closes it. */
export function ConfirmationModal({
  isVisible,
  title,
  id,
  onClosePress,
  onBackButtonPress,
  children,
  ...shelf
}: ConfirmationModalProps) {
  usePressPause(isVisible);
  const padding = useTessel().spacing('x4');
  return (
    <BottomModalView
      isVisible={isVisible}
      title={title}
      id={id}
      onClosePress={onClosePress}
      onDismiss={onClosePress}
      onBackButtonPress={onBackButtonPress}
    >
      {children}
      <BottomShelf
        {...shelf}
        id={id}
        style={[{ margin: -padding, marginTop: padding }, shelf.style]}
      />
    </BottomModalView>
  );
}
