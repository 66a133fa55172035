import { CardSheet } from '@core/sheets/CardSheet';
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

export interface TesselBottomModalWrapperProps {
  isVisible: boolean;
  /** The agent closes the sheet, in whichever way. Its owner is to hide it. */
  onClosePress: () => void;
  title?: string;
  /** The test ids of the title and the close button begin with it. */
  id?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** A card that slides up over the screen. */
export function TesselBottomModalWrapper({
  isVisible,
  onClosePress,
  title,
  id,
  style,
  children,
}: TesselBottomModalWrapperProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <CardSheet
      isVisible={isVisible}
      title={title}
      titleTestID={id && `${id}-title`}
      closeTestID={id && `${id}-button`}
      onClosePress={title ? onClosePress : undefined}
      // Also told when the owner has hidden the sheet, who knows it already.
      onDismiss={() => isVisible && onClosePress()}
      enableContentPanningGesture={false}
      cardStyle={style}
      contentStyle={{ paddingBottom: bottom }}
    >
      {children}
    </CardSheet>
  );
}
