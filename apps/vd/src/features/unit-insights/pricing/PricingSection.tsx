import { Icon } from '@tessel/icon';
import { QuestionMarkHelpOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { Card } from '../card/Card';
import { NoDataFound } from '../overview/NoDataFound';
import { formatValuationEstimatesForUI } from '../past-transactions/formatValuationEstimatesForUI';
import { Section } from '../sections/Section';
import { IntentType } from '../store/chartCodes';
import { CardBackgroundType, FeedbackType, Module, Product } from '../store/presentation';
import { ProjectDetailsSectionMapping } from '../store/projectCodes';
import { useUnitInsightsData } from '../store/UnitInsightsData';
import { MultiSelectDropdown } from './filter/MultiSelectDropdown';
import { PastTransactionsSubSection } from './PastTransactionsSubSection';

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

interface ValuationEstimateSubSectionProps {
  onTryAgain: () => void;
}

/** What the homes of the project are worth, size by size. */
const ValuationEstimateSubSection = observer(({ onTryAgain }: ValuationEstimateSubSectionProps) => {
  const { intentType, valuationEstimateData } = useUnitInsightsData();
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  if (intentType !== IntentType.Sale) return null;

  const { projectValuationEstimates, isLoadingProjectValuation, projectValuationError } =
    valuationEstimateData;
  const hasFailed = !isLoadingProjectValuation && Boolean(projectValuationError);
  const isKnown = !isLoadingProjectValuation && !hasFailed;
  const estimates = (isKnown && projectValuationEstimates) || [];
  const rows = formatValuationEstimatesForUI(
    estimates.flatMap(({ areaSqft, minPsf, maxPsf }) =>
      areaSqft && minPsf && maxPsf
        ? [{ areaSqft, minPrice: minPsf * areaSqft, maxPrice: maxPsf * areaSqft }]
        : [],
    ),
  );
  const hasRows = rows.length > 0;
  return (
    <Card
      config={{
        showBorder: true,
        background: CardBackgroundType.Surface,
        showDivider: hasRows,
        showFeedback: hasRows,
        feedback: {
          type: FeedbackType.Link,
          linkText: formatMessage({
            id: 'unit_insights.pricing.valuation_estimate.feedback_question',
          }),
          product: Product.ProjectInsights,
          module: Module.ProjectValuationEstimate,
        },
      }}
    >
      <View style={styles.line}>
        <Text role="heading" typography="label/m" style={styles.label}>
          {formatMessage({ id: 'project_insights.pricing.valuation_estimate.title' })}
        </Text>
        {hasRows && <Icon icon={QuestionMarkHelpOutline} width={20} height={20} />}
      </View>
      {hasRows ? (
        <View style={{ gap: spacing('x3') }}>
          {rows.map(({ label, range }, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: two sizes may read alike
            <View key={`${label} ${index}`} style={styles.line}>
              <Text typography="body/s" style={styles.label}>
                {label}
              </Text>
              <Text typography="label/s">{range}</Text>
            </View>
          ))}
        </View>
      ) : (
        <NoDataFound
          messageId={
            isLoadingProjectValuation
              ? 'unit_insights.pricing.valuation_estimate.loading'
              : 'unit_insights.pricing.valuation_estimate.error_message'
          }
          onTryAgain={hasFailed ? onTryAgain : undefined}
        />
      )}
    </Card>
  );
});
ValuationEstimateSubSection.displayName = 'ValuationEstimateSubSection';

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  label: { flex: 1 },
});
