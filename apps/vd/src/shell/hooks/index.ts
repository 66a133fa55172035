export {
  useAlertDialog,
  useGlobalSnackbar,
  useMediaScreenModal,
  useMenu,
  useTooltip,
} from './overlays';
export { usePrevious } from './usePrevious';
export { useStore } from './useStore';
export { useValue } from './useValue';
