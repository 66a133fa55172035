export { TesselProgressBar } from './TesselProgressBar';
