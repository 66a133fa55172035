import * as platform from '@platform/fonts';
import { fonts } from './fonts';

/** The fonts of the type scales. */
export const loadFonts = () => platform.loadFonts(fonts);
