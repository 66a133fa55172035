import { gradientRing } from './gradientRing';

/** Grey, whatever its name says. */
export const EllipseGradientGreen = gradientRing('#C1C9D2', '#C1C9D2');
