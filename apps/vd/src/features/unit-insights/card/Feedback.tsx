import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { View } from 'react-native';
import {
  type CardBackgroundType,
  FeedbackType,
  type Module,
  type Product,
  ValuationFeedbackOption,
} from '../store/presentation';
import { FeedbackModal } from './FeedbackModal';
import { FeedbackThumbs } from './FeedbackThumbs';
import { useInsightFeedback } from './useInsightFeedback';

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
  ({ background, question, type, linkText, product, module }: FeedbackProps) => {
    const { say, isSending, isSent, hasFailed } = useInsightFeedback(product, module);
    const { formatMessage } = useLocalize();
    const { spacing } = useTessel();
    const [isOpen, setOpen] = useState(false);
    const asked =
      question ??
      formatMessage({ id: 'unit_insights.pricing.valuation_estimate.feedback_question' });

    if (isSent) {
      return (
        <Text role="status" typography="body/xs" color="text/active/secondary">
          {formatMessage({ id: 'unit_insights.missing_address.sent' })}
        </Text>
      );
    }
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
          <FeedbackThumbs
            question={asked}
            background={background}
            isDisabled={isSending}
            onAnswer={say}
          />
        )}
        {hasFailed && (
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
