export {
  TesselNotificationAlert,
  type TesselNotificationAlertProps,
} from './TesselNotificationAlert';
