export { getBedBathValues } from './getBedBathValues';
