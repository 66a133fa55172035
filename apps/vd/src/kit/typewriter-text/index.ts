export { TypewriterText, type TypewriterTextProps } from './TypewriterText';
