import { toTitleCase } from '@vd/base/utilities/text/letterCase';
import dayjs from 'dayjs';
import { SsdStatus } from '../store/presentation';
import type { Transaction } from '../store/records';
import { PropertyTypeGroup } from '../store/transactionCodes';
import type { UnitInsightsData } from '../store/UnitInsightsData';

/** From then on a sale costs stamp duty for four years instead of three. */
const longerDuty = '2025-07-04';
const yearsInFlat = 5;

/** Until when the last buyer must live in a flat, or pays duty on a sale. */
function heldUntil(contractDate: string, isFlat: boolean) {
  const years = contractDate >= longerDuty ? 4 : 3;
  return dayjs(contractDate).add(isFlat ? yearsInFlat : years, 'year');
}

/** Turns to a unit, of which its last sale tells the most. */
export function confirmUnit(store: UnitInsightsData, sale: Transaction) {
  const { buildingNumber, floor, stack, storey, flatTypeName, areaSqft } = sale;
  const isFlat = store.projectDetails?.property_type_group === PropertyTypeGroup.Hdb;
  const unitNumber = floor && stack ? `#${floor}-${stack}` : '';
  const address = toTitleCase(sale.address ?? '');
  // A studio has none, which is not the same as not knowing of any.
  const bedrooms = /^\d+$/.test(`${sale.bedrooms}`) ? Number(sale.bedrooms) : undefined;
  const bathrooms = Number(sale.bathrooms) || undefined;

  // What is known of the last unit must not be read under the address of this one.
  store.openProject(store.projectDetails);
  store.setUnitDetails({ block: buildingNumber, floor, stack, storey, flatTypeName, areaSqft });
  store.setUnitAddress(address.includes(unitNumber) ? address : `${address} ${unitNumber}`);
  store.setUnitAreaSqft(areaSqft);
  store.setBedrooms(bedrooms);
  store.setBathrooms(bathrooms);
  // The graph shows how homes like this one went.
  store.setProjectInsightsBedBath(String(bedrooms ?? ''), String(bathrooms ?? ''), '');
  store.setUnitLeaseInfo({ tenureType: sale.tenureType });
  if (!sale.contractDate) return;
  const end = heldUntil(sale.contractDate, isFlat);
  store.setSsdMopDate(end.format('YYYY-MM-DD'));
  if (end.isBefore(dayjs())) store.setUnitLeaseInfo({ ssdStatus: SsdStatus.Complete });
}
