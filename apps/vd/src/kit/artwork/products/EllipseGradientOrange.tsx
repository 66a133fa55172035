import { gradientRing } from './gradientRing';

export const EllipseGradientOrange = gradientRing('#FF661F', '#FF9869');
