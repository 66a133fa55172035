import { Zoomable } from '@likashefqet/react-native-image-zoom';
import type { PropsWithChildren } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

interface ZoomViewProps extends PropsWithChildren {
  testID?: string;
  style?: StyleProp<ViewStyle>;
}

/** Is enlarged by two fingers, or by a double tap. One finger still moves the list around it. */
export const ZoomView = ({ children, ...view }: ZoomViewProps) => (
  <Zoomable {...view} minScale={1} doubleTapScale={3} isSingleTapEnabled isDoubleTapEnabled>
    {children}
  </Zoomable>
);
