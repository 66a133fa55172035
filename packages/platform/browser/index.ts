export { useAnimation } from './useAnimation';
