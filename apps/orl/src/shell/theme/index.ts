export { Colors } from './Colors';
export { Fonts } from './Fonts';
export { IMAGES } from './IMAGES';
