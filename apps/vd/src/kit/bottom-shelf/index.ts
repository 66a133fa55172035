export { BottomShelf, type BottomShelfProps } from './BottomShelf';
