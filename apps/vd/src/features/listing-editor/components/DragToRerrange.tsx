import { Children, isValidElement, type PropsWithChildren, type ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import Sortable, { type SortableFlexProps } from 'react-native-sortables';
import { positionsAfterMove } from './positionsAfterMove';

export interface DragToRerrangeProps extends PropsWithChildren {
  /** Receives where an item was and where it is now, and the new place of each by its old one. */
  onSwap: (from: number, to: number, newPositions: number[]) => void;
  disabled?: boolean;
  /** Scrolls while an item is dragged to its edge. */
  scrollRef?: SortableFlexProps['scrollableRef'];
  containerStyle?: StyleProp<ViewStyle>;
  /** What follows the items, in a place of its own. */
  renderExtraItems?: () => ReactNode;
}

/** Puts `Draggable` items into rows. A finger that rests on one takes it to another place. */
export function DragToRerrange({
  onSwap,
  disabled,
  scrollRef,
  containerStyle,
  renderExtraItems,
  children,
}: DragToRerrangeProps) {
  const items = Children.toArray(children).filter((child) => isValidElement(child));
  return (
    <View style={containerStyle}>
      <Sortable.Flex
        customHandle
        sortEnabled={!disabled}
        scrollableRef={scrollRef}
        flexDirection="row"
        flexWrap="wrap"
        gap={12}
        onDragEnd={({ fromIndex, toIndex }) => {
          if (fromIndex === toIndex) return;
          onSwap(fromIndex, toIndex, positionsAfterMove(items.length, fromIndex, toIndex));
        }}
      >
        {items}
        {renderExtraItems && (
          <Sortable.Handle key="extra-items" mode="fixed-order">
            {renderExtraItems()}
          </Sortable.Handle>
        )}
      </Sortable.Flex>
    </View>
  );
}
