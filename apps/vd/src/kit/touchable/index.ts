export { createThrottle } from './createThrottle';
export { Touchable, type TouchableProps } from './Touchable';
