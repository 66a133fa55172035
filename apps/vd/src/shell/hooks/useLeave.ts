export { useLeave } from '@core/navigation';
