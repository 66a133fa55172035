export { TesselHeader, type TesselHeaderProps } from './TesselHeader';
