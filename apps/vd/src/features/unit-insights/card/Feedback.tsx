import { RoundButton } from '@tessel/button';
import { ThumbsDownOutline, ThumbsUpOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useStore } from '@vd/shell/hooks/useStore';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModuleToAiSummaryRequestTypeMap } from '../ai-summary';
import { useProjectDetails } from '../details';
import {
  CardBackgroundType,
  FeedbackType,
  type Module,
  type Product,
  ValuationFeedbackOption,
} from '../store/presentation';
import { unitInsightsDataOf } from '../store/UnitInsightsData';
import { FeedbackModal } from './FeedbackModal';
import { useCommonFeedback } from './useCommonFeedback';

export interface FeedbackProps {
  background: CardBackgroundType;
  question?: string;
  type?: FeedbackType;
  /** The words of the link, where the row is one. */
  linkText?: string;
  product?: Product;
  module?: Module;
}

const valuationOptions = {
  [ValuationFeedbackOption.ValueHigh]: 'unit_insights.feedback.valuation.too_high',
  [ValuationFeedbackOption.ValueLow]: 'unit_insights.feedback.valuation.too_low',
  [ValuationFeedbackOption.RangeBig]: 'unit_insights.feedback.valuation_range.too_big',
  [ValuationFeedbackOption.RangeSmall]: 'unit_insights.feedback.valuation_range.too_small',
  [ValuationFeedbackOption.Other]: 'unit_insights.feedback.valuation.something_else',
};

/** Asks whether an insight is right, and tells the operator. */
export const Feedback = observer(
  ({
    background,
    question,
    type = FeedbackType.Standard,
    linkText,
    product,
    module,
  }: FeedbackProps) => {
    const app = useStore();
    const store = unitInsightsDataOf(app);
    const { projectId, projectName } = useProjectDetails();
    const { formatMessage } = useLocalize();
    const { color, spacing } = useTessel();
    const [isOpen, setOpen] = useState(false);
    const [record, setRecord] = useState<object>();
    const { response, error, loading } = useCommonFeedback(record);
    const asked =
      question ??
      formatMessage({ id: 'unit_insights.pricing.valuation_estimate.feedback_question' });

    const say = (feedbackType: FeedbackType, comment = '') => {
      if (loading) return;
      const summary = module && ModuleToAiSummaryRequestTypeMap[module];
      setRecord({
        agentId: app.auth.agentId,
        feedbackType,
        comment,
        product,
        module,
        inputData: { projectId, projectName, unitAddress: store.unitAddress || undefined },
        outputData: summary && store.aiSummary.get(summary),
      });
    };

    if (response && !error && !loading) {
      return (
        <Text role="status" typography="body/xs" color="text/active/secondary">
          {formatMessage({ id: 'unit_insights.missing_address.sent' })}
        </Text>
      );
    }
    const fill =
      background === CardBackgroundType.White ? 'fill/neutral/secondary' : 'fill/neutral/primary';
    return (
      <View style={{ gap: spacing('x2') }}>
        {type === FeedbackType.Link ? (
          <Text
            role="button"
            typography="body/xs"
            color="text/active/secondary"
            underline
            onPress={() => setOpen(true)}
            style={{ paddingVertical: spacing('x3'), minHeight: 44 }}
          >
            {linkText ?? asked}
          </Text>
        ) : (
          <View style={[styles.row, { gap: spacing('x3') }]}>
            <Text typography="body/xs" style={styles.question}>
              {asked}
            </Text>
            {thumbs.map(({ answer, label, Picture }) => (
              <RoundButton
                key={answer}
                small
                disabled={loading}
                aria-label={formatMessage({ id: label })}
                onPress={() => say(answer)}
                style={[styles.round, { backgroundColor: color(fill) }]}
              >
                <Picture />
              </RoundButton>
            ))}
          </View>
        )}
        {error && (
          <Text role="alert" typography="body/xs" color="text/error/primary">
            {formatMessage({ id: 'unit_insights.missing_address.failed' })}
          </Text>
        )}
        <FeedbackModal
          isVisible={isOpen}
          title={asked}
          options={valuationOptions}
          onClose={() => setOpen(false)}
          onSubmit={(option) => {
            setOpen(false);
            say(FeedbackType.Dislike, option);
          }}
        />
      </View>
    );
  },
);
Feedback.displayName = 'Feedback';

const thumbs = [
  { answer: FeedbackType.Like, label: 'unit_insights.feedback.right', Picture: ThumbsUpOutline },
  {
    answer: FeedbackType.Dislike,
    label: 'unit_insights.feedback.wrong',
    Picture: ThumbsDownOutline,
  },
];

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
  round: { borderRadius: 999, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.16)' },
});
