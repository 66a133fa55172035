import { Icon } from '@tessel/icon';
import { Text } from '@tessel/text';
import { IconChevronRight } from '@vd/artwork/controls/IconChevronRight';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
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
