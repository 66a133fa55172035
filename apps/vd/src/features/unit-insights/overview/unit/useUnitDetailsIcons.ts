import { formatNumber } from '@core/i18n/format';
import {
  CalendarDaysOutline,
  File6DocumentTextOutline,
  RulerOutline,
  SharedSpaceSharedOutline,
  type TesselIcon,
} from '@tessel/icons';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { SsdStatus, Tenure } from '../../store/presentation';
import { PropertyTypeGroup } from '../../store/transactionCodes';
import { useUnitInsightsData } from '../../store/UnitInsightsData';
import { mapTenureType } from '../../valuation/ValuationRequest';
import { calculateTimeLeft, type TimeLeft } from './timeLeft';

/** One fact with its picture. */
export interface DetailItem {
  icon: TesselIcon;
  primaryText: string;
  secondaryText?: string;
}

const texts = 'unit_insights.unit_overview.details.';

/** What an agent asks first of a unit. For observing components. */
export function useUnitDetailsIcons(): DetailItem[] {
  const {
    projectDetails,
    haldenData,
    unitLeaseInfo,
    unitBedrooms = 0,
    unitBathrooms,
    unitAreaSqft = 0,
  } = useUnitInsightsData();
  const { formatMessage } = useLocalize();
  const textOf = (key: string, values?: Record<string, number>) =>
    formatMessage({ id: `${texts}${key}` }, values);

  const leftText = ({ years, months, days }: TimeLeft) => {
    if (days) return `${days}d`;
    if (!years) return months ? `${months}m` : '';
    return months ? textOf('lease_left', { years, months }) : `${years}y left`;
  };

  const { ssdStatus, ssdMopDate, tenureType, tenureYears = 0 } = unitLeaseInfo ?? {};
  // Where the records of the unit do not tell its tenure, it is that of the project.
  const tenureCode = mapTenureType(tenureType) ?? mapTenureType(projectDetails?.tenure?.name);
  const heldItem = (name: 'MOP' | 'SSD'): DetailItem[] => {
    if (!ssdMopDate) return [];
    const isOver = ssdStatus === SsdStatus.Complete;
    const primaryText = isOver ? name : leftText(calculateTimeLeft(ssdMopDate));
    const secondaryText = isOver ? textOf('completed') : textOf(name.toLowerCase());
    return primaryText ? [{ icon: File6DocumentTextOutline, primaryText, secondaryText }] : [];
  };

  const sales = haldenData?.salesTransactionsSG?.edges ?? [];
  const isFlat = projectDetails?.property_type_group === PropertyTypeGroup.Hdb;
  // A flat's period began with its sale, so that must be the only one.
  const isHeldKnown = !isFlat || new Set(sales.map(({ node }) => node.contractDate)).size === 1;
  const tenure = tenureCode === 'L' ? Tenure.Leasehold : Tenure.Freehold;

  return [
    {
      icon: SharedSpaceSharedOutline,
      primaryText: `${unitBedrooms} ${textOf('bedrooms')}`,
      secondaryText: unitBathrooms ? `${unitBathrooms} ${textOf('bathrooms')}` : undefined,
    },
    {
      icon: RulerOutline,
      primaryText: formatNumber(unitAreaSqft),
      secondaryText: textOf('sqft'),
    },
    ...(projectDetails?.property_type_group && isHeldKnown ? heldItem(isFlat ? 'MOP' : 'SSD') : []),
    tenureYears > 0
      ? {
          icon: CalendarDaysOutline,
          primaryText: textOf('lease_years', { years: tenureYears }),
          secondaryText: tenure.toLowerCase(),
        }
      : { icon: CalendarDaysOutline, primaryText: tenure },
  ];
}
