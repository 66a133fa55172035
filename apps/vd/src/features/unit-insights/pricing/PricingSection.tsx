import { Text } from '@tessel/text';
import { useLocalize } from '@vd/shell/locale';
import { ProjectDetailsSectionMapping, Section } from '../sections';
import { MultiSelectDropdown } from './filter/MultiSelectDropdown';
import { PastTransactionsSubSection } from './PastTransactionsSubSection';
import { ValuationEstimateSubSection } from './ValuationEstimateSubSection';

const pricing = { mapping: ProjectDetailsSectionMapping, group: 'Pricing' };

interface Props {
  onEstimateAgain: () => void;
}

export function PricingSection({ onEstimateAgain }: Props) {
  const { formatMessage } = useLocalize();
  return (
    <Section {...pricing}>
      <MultiSelectDropdown />
      <Text role="heading" typography="label/l">
        {formatMessage({ id: 'unit_insights.pricing.title' })}
      </Text>
      <Section {...pricing} part="Valuation">
        <ValuationEstimateSubSection onTryAgain={onEstimateAgain} />
      </Section>
      <Section {...pricing} part="PastTransactions">
        <PastTransactionsSubSection />
      </Section>
    </Section>
  );
}
