export { loadFonts } from './loadFonts';
