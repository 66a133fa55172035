import type { PropsWithChildren } from 'react';
import { CardSheet } from './CardSheet';

interface Props extends PropsWithChildren {
  isVisible: boolean;
  title: string;
  /** Closes the sheet, and is called again once it has gone. */
  onDismiss: () => void;
  contentTestID?: string;
}

/** A sheet that fills its card by itself, down to the edges. */
export const TitledSheet = ({ onDismiss, contentTestID, ...sheet }: Props) => (
  <CardSheet
    testID={contentTestID}
    onClosePress={onDismiss}
    onDismiss={onDismiss}
    bodyStyle={{ padding: 0 }}
    {...sheet}
  />
);
