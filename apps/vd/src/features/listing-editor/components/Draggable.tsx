import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import Sortable, { useItemContext } from 'react-native-sortables';

type Item = ReturnType<typeof useItemContext>;

interface DragState {
  /** Whether this item is being dragged. */
  isActive: Item['isActive'];
  /** The drag. It begins with a long press and takes the touch from what is pressed. */
  waitFor: Item['gesture'];
}

export interface DraggableProps {
  containerStyle?: StyleProp<ViewStyle>;
  /** Stays where it is, unless others are put before it. */
  disabled?: boolean;
  children: (state: DragState) => ReactNode;
}

/** An item of `DragToRerrange`. */
export function Draggable({ containerStyle, disabled, children }: DraggableProps) {
  const { isActive, gesture } = useItemContext();
  return (
    <Sortable.Handle mode={disabled ? 'non-draggable' : 'draggable'} style={containerStyle}>
      {children({ isActive, waitFor: gesture })}
    </Sortable.Handle>
  );
}
