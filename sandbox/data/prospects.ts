import { shared } from '../World';
import { recordedSalesOf } from './transactions';

/** For how long a sale costs the owner stamp duty, or the owner of a flat has to live in it. */
const periods = { HDB: 5, other: 3 };
const yearlyGrowth = 0.055;

function inYears(date: string, years: number) {
  const later = new Date(date);
  later.setFullYear(later.getFullYear() + years);
  return later.toISOString().slice(0, 10);
}

const yearsSince = (date: string) => (Date.now() - Date.parse(date)) / (365 * 24 * 60 * 60_000);

/** Every home that changed hands, as its owner has it since the last sale. */
export const prospectsOf = shared((world) => {
  const owned = new Map(
    [...recordedSalesOf(world)]
      .sort((one, other) => one.contractDate.localeCompare(other.contractDate))
      // Of a flat only the storeys are recorded, so that each sale is one of another flat.
      .map((sale) => ['flatTypeName' in sale ? sale.id : sale.address, sale]),
  );
  return [...owned.values()].map((sale, index) => {
    const isFlat = 'flatTypeName' in sale;
    const isHouse = sale.propertyTypeLiteral === 'Terrace House';
    // The records begin too late for flats whose owners may sell by now, and know of too many sales of
    // each house.
    const yearsEarlier = isFlat ? 2 : isHouse ? index % 6 : 0;
    const soldAt = inYears(sale.contractDate, -yearsEarlier);
    // Not every home has gained.
    const growth = yearlyGrowth * yearsSince(soldAt) - 0.04 + (index % 7) / 100;
    const gains = Math.round((sale.transactedPrice * growth) / 1000) * 1000;
    return {
      projectId: sale.propertyIdVando,
      propertyType: isFlat ? 'HDB' : isHouse ? 'LANDED' : 'CONDO',
      district: sale.districtCode,
      planningArea: sale.hdbEstateName,
      streetName: sale.streetName,
      latitude: sale.latitude,
      longitude: sale.longitude,
      row: {
        projectName: sale.projectName,
        unstructuredAddress: sale.address,
        buildingNumber: 'buildingNumber' in sale ? sale.buildingNumber : undefined,
        floorNumber:
          'floor' in sale
            ? sale.floor
            : 'storey' in sale
              ? String(sale.storey).replace(' TO ', '-')
              : undefined,
        unitNumber: 'stack' in sale ? sale.stack : undefined,
        propertySubtype: isFlat ? 'HDB' : sale.propertyTypeLiteral.toUpperCase(),
        bedrooms: Number(sale.bedrooms),
        bathrooms: 'bathrooms' in sale ? sale.bathrooms : undefined,
        areaSqft: sale.areaSqft,
        leaseType: sale.tenureType,
        estimatedValue: sale.transactedPrice + gains,
        estimatedGainsPercent: Math.round(growth * 1000) / 10,
        estimatedGainsValue: gains,
        lastTransactionDate: soldAt,
        lastTransactionPrice: sale.transactedPrice,
        ssdMopDate: inYears(soldAt, isFlat ? periods.HDB : periods.other),
      },
    };
  });
});

export type Prospect = ReturnType<typeof prospectsOf>[number];
