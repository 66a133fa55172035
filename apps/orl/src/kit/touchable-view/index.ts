export { TouchableView } from './TouchableView';
