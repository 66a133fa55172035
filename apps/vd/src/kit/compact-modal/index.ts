export { TesselCompactModal, type TesselCompactModalProps } from './TesselCompactModal';
