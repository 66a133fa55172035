export { AutomateBoostSVG } from './AutomateBoostSVG';
export { EllipseGradientGreen } from './EllipseGradientGreen';
export { EllipseGradientOrange } from './EllipseGradientOrange';
export { EllipseGradientRainbow } from './EllipseGradientRainbow';
export { SvgDiscountTag } from './SvgDiscountTag';
