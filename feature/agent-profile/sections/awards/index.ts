export { AwardsDetails } from './AwardsDetails';
export { AwardsScreen } from './AwardsScreen';
