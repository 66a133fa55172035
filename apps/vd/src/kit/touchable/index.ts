export { createThrottle, PRESS_THROTTLE } from './createThrottle';
export { Touchable, type TouchableProps } from './Touchable';
