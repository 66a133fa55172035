export { DrawingBoard, drawOver } from './DrawingBoard';
