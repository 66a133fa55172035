/*
 * Two colours put the gradient's stops at offsets 0 and 1.
 */
import { gradientRing } from './gradientRing';

export const EllipseGradientOrange = gradientRing('orange', ['#FF661F', '#FF9869']);
