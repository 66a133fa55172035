export { PriceInsights } from '../insights/PriceInsights';
export { MaintenanceFee } from './MaintenanceFee';
export { PricePerArea } from './PricePerArea';
export { PriceType } from './PriceType';
export { SaleRentPrice } from './SaleRentPrice';
export { UnitNumber } from './UnitNumber';
