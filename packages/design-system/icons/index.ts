// `iconByName` holds on to every icon, so it is imported from its own module.
export * from './icons';
export type { TesselIcon, TesselIconProps } from './TesselIcon';
