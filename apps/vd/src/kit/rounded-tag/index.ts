export { RoundedTag, type RoundedTagProps } from './RoundedTag';
