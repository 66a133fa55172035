import { toTitleCase } from '@vd/base/utilities/text/letterCase';
import dayjs from 'dayjs';
import type { ProspectRow } from '../store/ProspectRow';

/** What a card shows of a home. */
export interface ProspectCardData {
  id: string;
  title: string;
  subtitle: string;
  bedrooms?: number | null;
  bathrooms?: number | null;
  /** In square feet. */
  floorArea: number;
  leaseType: string;
  /** Absent when the service has no estimate, which is not a gain of nothing. */
  estimatedGains?: { percentage: number; absoluteValue: number; isPositive: boolean };
  currentValue: number;
  /** Absent when the home has never been sold, as far as is known. */
  lastSold?: { year: number; amount: number };
  /** How long the owner still has to wait. */
  badge?: string;
}

/** A house is known by its address, and so is a home that belongs to no project. */
function titleOf({ projectName, unstructuredAddress }: ProspectRow, type: string) {
  const address = unstructuredAddress && toTitleCase(unstructuredAddress);
  const title = type === 'Landed' ? address || projectName : projectName || address;
  if (!title) throw new Error('A home without a name.');
  return title;
}

/** Of what is recorded: not every home has a block or a unit. */
function subtitleOf({ buildingNumber, floorNumber, unitNumber }: ProspectRow, type: string) {
  if (type === 'Landed') return '';
  if (type === 'HDB') return floorNumber ? `Floor ${floorNumber}` : '';
  const unit = [floorNumber, unitNumber].filter(Boolean).join('-');
  return [buildingNumber && `Block ${buildingNumber}`, unit && `#${unit}`]
    .filter(Boolean)
    .join(', ');
}

/** When the period of the home ends, with which a flat differs from all others. */
function badgeOf({ propertySubtype, ssdMopDate }: ProspectRow) {
  const kind = propertySubtype === 'HDB' ? 'MOP' : 'SSD';
  return `${kind} ${calculateTimeLeft(ssdMopDate) ?? 'Completed'}`;
}

function lastSaleOf({ lastTransactionDate, lastTransactionPrice }: ProspectRow) {
  const year = new Date(lastTransactionDate ?? '').getFullYear();
  return year && lastTransactionPrice ? { year, amount: lastTransactionPrice } : undefined;
}

function gainsOf({ estimatedGainsPercent, estimatedGainsValue }: ProspectRow) {
  if (estimatedGainsPercent == null && estimatedGainsValue == null) return undefined;
  const absoluteValue = estimatedGainsValue ?? 0;
  return {
    percentage: estimatedGainsPercent ?? 0,
    absoluteValue,
    isPositive: absoluteValue > 0,
  };
}

/** `propertyType` is the kind of home that was asked for. */
export function prospectCard(
  row: ProspectRow,
  index: number,
  propertyType: string,
): ProspectCardData {
  const id = `prospect-${index}`;
  try {
    return {
      id,
      title: titleOf(row, propertyType),
      subtitle: subtitleOf(row, propertyType),
      bedrooms: row.bedrooms,
      bathrooms: row.bathrooms,
      floorArea: row.areaSqft ?? 0,
      leaseType: row.leaseType === 'L' ? 'Leasehold' : 'Freehold',
      estimatedGains: gainsOf(row),
      currentValue: row.estimatedValue ?? 0,
      lastSold: lastSaleOf(row),
      badge: badgeOf(row),
    };
  } catch {
    return {
      id: `${id}-error`,
      title: 'Error loading property',
      subtitle: 'Data unavailable',
      floorArea: 0,
      leaseType: 'Unknown',
      currentValue: 0,
    };
  }
}

/** The years and months until a date, or its days when it is near; nothing once it has come. */
function calculateTimeLeft(date?: string | null) {
  const end = dayjs(date ?? '');
  const now = dayjs();
  if (!end.isAfter(now)) return undefined;

  let years = end.year() - now.year();
  let months = end.month() - now.month();
  let days = end.date() - now.date();
  if (days < 0) {
    months -= 1;
    days += end.subtract(1, 'month').daysInMonth();
  }
  if (months < 0) {
    years -= 1;
    months += 12;
  }
  const isNear = years === 0 && months === 0;
  const parts = [
    years > 0 && `${years}y`,
    months > 0 && `${months}m`,
    isNear && days > 0 && `${days}d`,
  ].filter(Boolean);
  return parts.length > 0 ? `${parts.join(' ')} left` : undefined;
}
