export { LineTypes } from './getSegments';
export { Line, type LineProps } from './Line';
