export { Draggable, type DraggableProps } from './Draggable';
export { DragToRerrange, type DragToRerrangeProps } from './DragToRerrange';
