export { Animation, type AnimationHandle, type AnimationProps } from './Animation';
