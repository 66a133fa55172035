/*
 * Three colours put the gradient's stops at 0, 0.5 and 1.
 */
import { gradientRing } from './gradientRing';

export const EllipseGradientRainbow = gradientRing('rainbow', ['#47FD65', '#5E7FFF', '#FF69D0']);
