import { useTranslate } from '@core/i18n';
import { succeededOr } from '@core/result';
import { CARD_TOTAL_KEY, OverviewCards, type OverviewCardType } from '../constants';
import { useLeadSplitResult, useOverviewResult } from '../state';
import { UnifiedLPITranslation } from '../UnifiedLPITranslation';
import { OverviewCard } from './OverviewCard';

interface Props {
  /** Of the card's title. */
  id: string;
  type: OverviewCardType;
  onPress?: () => void;
}

export function OverviewCardItem({ id, type, onPress }: Props) {
  const t = useTranslate(UnifiedLPITranslation.namespace);
  const overview = succeededOr(useOverviewResult(), null);
  const leadSplit = succeededOr(useLeadSplitResult(), null);
  const count =
    type === OverviewCards.Leads ? leadSplit?.totalLeads : overview?.[CARD_TOTAL_KEY[type]];
  return (
    <OverviewCard
      cardDetails={{ cardType: type, title: t(id), count: count ?? 0 }}
      onPress={onPress}
    />
  );
}
