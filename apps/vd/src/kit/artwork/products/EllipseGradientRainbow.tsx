import { gradientRing } from './gradientRing';

export const EllipseGradientRainbow = gradientRing('#47FD65', '#5E7FFF', '#FF69D0');
