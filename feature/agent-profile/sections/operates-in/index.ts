export { EditOperatesIn } from './EditOperatesIn';
export { OperatesInDetails } from './OperatesInDetails';
