export { type Drawing, type Graphics, loadGraphics } from './loadGraphics';
