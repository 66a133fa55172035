export { onBackPress } from './onBackPress';
