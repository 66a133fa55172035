export { KelpioDataState } from './KelpioDataState';
export { KelpioErrorState } from './KelpioErrorState';
