export { default as kelpioError } from '../assets/images/kelpio-error.png';
export { default as kelpioHero } from '../assets/images/kelpio-hero.png';
export { KelpioImagePlaceholder } from './KelpioImagePlaceholder';
export {
  KelpioFaqOrl,
  KelpioFaqVd,
  KelpioIncorrectDataOrl,
  KelpioIncorrectDataVd,
  KelpioNoDataOrl,
  KelpioNoDataVd,
} from './pictures';
