export { type ListChoice, ListModal } from './ListModal';
export { SaleRentalRadioList, UnitTypeTicklist } from './unitTypeLists';
