export { currentLocaleResultAtom } from './currentLocaleResultAtom';
