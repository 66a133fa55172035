export { TransactionDetails } from './TransactionDetails';
export { TransactionScreen } from './TransactionScreen';
