import { Icon } from '@tessel/icon';
import { Text } from '@tessel/text';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { IconChevronRight } from '@vd/kit/artwork/controls/IconChevronRight';
import { injectViewId } from '@vd/kit/injectViewId';
import { SummaryCard } from './SummaryCard';

/** Leads from the newest listings of a group to all of them. */
export function SeeAllCard({ onPress }: { onPress: () => void }) {
  const { formatMessage } = useLocalize();
  return (
    <SummaryCard onPress={onPress} {...injectViewId('listing-preview-see-all-card')}>
      <Text typography="label/s">{formatMessage({ id: 'performance_report.seeAll' })}</Text>
      <Icon icon={IconChevronRight} width={16} height={16} />
    </SummaryCard>
  );
}
