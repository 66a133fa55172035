/*
 * Lets the agent say whether an insight is right and posts the answer. The row is either a pair of
 * thumbs, which send at once, or a link that opens a list of reasons and sends a dislike with the
 * chosen one. Both go through say, which puts the answer into a record together with the project,
 * the address and the summary shown; an effect in useCommonFeedback posts each new record. The
 * progress of the post flows back as sending, sent or failed, and once it is sent a status text
 * takes the place of the row.
 */
import { Config } from '@core/env';
import { Button, RoundButton } from '@tessel/button';
import { ThumbsDownOutline, ThumbsUpOutline } from '@tessel/icons';
import { RadioGroup } from '@tessel/selection';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { agentInsightsUrl } from '@vd/base/endpoints/urls';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { NetworkService } from '@vd/base/network/NetworkService';
import { useStore } from '@vd/domain/useStore';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { observer } from 'mobx-react-lite';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ModuleToAiSummaryRequestTypeMap } from '../ai-summary/aiSummaryCodes';
import { useProjectDetails } from '../details/useProjectDetails';
import {
  CardBackgroundType,
  FeedbackType,
  type Module,
  type Product,
  ValuationFeedbackOption,
} from '../store/presentation';
import { unitInsightsDataOf } from '../store/UnitInsightsData';

export interface FeedbackProps {
  background: CardBackgroundType;
  /**
   * Falls back to the question about the valuation estimate. It is also the title of the list of
   * reasons.
   */
  question?: string;
  /**
   * Only Link changes the row; anything else, or nothing, gives the thumbs.
   */
  type?: FeedbackType;
  /** The words of the link, where the row is one. */
  linkText?: string;
  product?: Product;
  /**
   * Decides which stored summary is sent along as the output that was judged.
   */
  module?: Module;
}

/**
 * The keys are sent as the comment, while the values are only the ids of the texts on show.
 * Changing a key changes what is posted.
 */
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
    // This and the other hooks must stay above the early return for isSent, since React needs the
    // same hooks on every render.
    const { say, isSending, isSent, hasFailed } = useInsightFeedback(product, module);
    const { formatMessage } = useLocalize();
    const { spacing } = useTessel();
    const [isOpen, setOpen] = useState(false);
    const asked =
      question ??
      formatMessage({ id: 'unit_insights.pricing.valuation_estimate.feedback_question' });

    // There is no way back from here while the component stays mounted, as neither the thumbs nor
    // the link are drawn any more.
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
            // Closed before the answer is on its way, so a failure shows in the row beneath and
            // the link can be used again.
            setOpen(false);
            say(FeedbackType.Dislike, option);
          }}
        />
      </View>
    );
  },
);
Feedback.displayName = 'Feedback';

/** Sends what the agent says of one insight, with what it was about. For observing components. */
function useInsightFeedback(product?: Product, module?: Module) {
  const app = useStore();
  const store = unitInsightsDataOf(app);
  const { projectId, projectName } = useProjectDetails();
  // Undefined until the first answer, which keeps the effect from posting when the card appears.
  const [record, setRecord] = useState<object>();
  const { response, error, loading } = useCommonFeedback(record);
  const summary = module && ModuleToAiSummaryRequestTypeMap[module];
  // A reply of undefined still counts as sent, since only null stands for no reply. The test for
  // an error is needed because a failure leaves an earlier response in place.
  return {
    isSending: loading,
    isSent: response !== null && !error && !loading,
    hasFailed: Boolean(error),
    // An answer given while another is under way is dropped, not queued.
    say(feedbackType: FeedbackType, comment = '') {
      if (loading) return;
      // A new object each time, so the same answer given again after a failure is posted again.
      // The summary is taken from the store at this moment.
      setRecord({
        agentId: app.auth.agentId,
        feedbackType,
        comment,
        product,
        module,
        inputData: { projectId, projectName, unitAddress: store.unitAddress || undefined },
        outputData: summary && store.aiSummary.get(summary),
      });
    },
  };
}

interface Submission {
  /**
   * Null until a post has succeeded.
   */
  response: unknown;
  error: { message: string; status?: number } | null;
  loading: boolean;
}

const untouched: Submission = { response: null, error: null, loading: false };

/**
 * A promise can be rejected with anything, so what is not an Error gets a fixed message, and the
 * status is read only if there is a value to read it from.
 */
const errorOf = (failure: unknown) => ({
  message: failure instanceof Error ? failure.message : 'Unknown error occurred',
  status: (failure as { status?: number } | undefined)?.status,
});

/** Sends what an agent says of an insight. Each new record is sent once. */
function useCommonFeedback(record?: object) {
  const { appState } = useStore();
  const [submission, setSubmission] = useState(untouched);

  // Runs for a new record, compared by identity and not by content.
  useEffect(() => {
    if (!record) return;
    // Read when the record is sent. The effect depends on appState and not on its locale, so
    // another language within the same appState does not post the record again.
    const { locale } = appState;
    const query = new URLSearchParams({ region: Config.COUNTRY, locale });
    // Clears the error of the last attempt, so the alert goes away while a retry is running.
    setSubmission((now) => ({ ...now, loading: true, error: null }));
    NetworkService.post(
      `/feedback?${query}`,
      { data: { ...record } },
      { headers: { 'Content-Type': 'application/json' } },
      agentInsightsUrl(locale),
      'v2',
    ).then(
      (response) => setSubmission({ response, error: null, loading: false }),
      (failure) => setSubmission((now) => ({ ...now, error: errorOf(failure), loading: false })),
    );
  }, [record, appState]);

  return submission;
}

interface FeedbackThumbsProps {
  question: string;
  background: CardBackgroundType;
  /**
   * True while an answer is being sent.
   */
  isDisabled: boolean;
  onAnswer: (answer: FeedbackType) => void;
}

/**
 * Drawn in this order. The buttons show only a picture, so the label is what a screen reader gets
 * to say.
 */
const thumbs = [
  { answer: FeedbackType.Like, label: 'unit_insights.feedback.right', Picture: ThumbsUpOutline },
  {
    answer: FeedbackType.Dislike,
    label: 'unit_insights.feedback.wrong',
    Picture: ThumbsDownOutline,
  },
];

/** A question that is answered by a thumb. */
function FeedbackThumbs({ question, background, isDisabled, onAnswer }: FeedbackThumbsProps) {
  const { formatMessage } = useLocalize();
  const { color, spacing } = useTessel();
  const isWhite = background === CardBackgroundType.White;
  // A white card takes the secondary fill for its thumbs, any other background the primary one.
  const backgroundColor = color(isWhite ? 'fill/neutral/secondary' : 'fill/neutral/primary');
  return (
    <View style={[styles.row, { gap: spacing('x3') }]}>
      <Text typography="body/xs" style={styles.question}>
        {question}
      </Text>
      {thumbs.map(({ answer, label, Picture }) => (
        <RoundButton
          key={answer}
          small
          hitSlop={4}
          disabled={isDisabled}
          aria-label={formatMessage({ id: label })}
          onPress={() => onAnswer(answer)}
          style={[styles.round, { backgroundColor }]}
        >
          <Picture />
        </RoundButton>
      ))}
    </View>
  );
}

/**
 * The question takes all the room that is left, which moves the thumbs to the end of the row. The
 * large radius makes the buttons fully round at their small size.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  question: { flex: 1 },
  round: { borderRadius: 999, boxShadow: '0 1px 3px rgba(0, 0, 0, 0.16)' },
});

interface FeedbackModalProps {
  isVisible: boolean;
  title: string;
  /** The keys of the choices, with those of their texts. */
  options: Record<string, string>;
  /**
   * Receives the key of the choice, not its text.
   */
  onSubmit: (option: string) => void;
  /**
   * Called for the close button and for a dismissal alike, so it should do no harm when it runs
   * twice.
   */
  onClose: () => void;
}

/** Asks what is wrong with an insight. */
function FeedbackModal({ isVisible, title, options, onSubmit, onClose }: FeedbackModalProps) {
  const { formatMessage } = useLocalize();
  const { spacing } = useTessel();
  // Empty means nothing is chosen, which keeps the button disabled. The choice is held outside the
  // modal view, so it is still there when the list is opened again after a failed send.
  const [chosen, setChosen] = useState('');
  return (
    <BottomModalView title={title} isVisible={isVisible} onClosePress={onClose} onDismiss={onClose}>
      <View style={{ gap: spacing('x4') }}>
        <RadioGroup value={chosen} onValueChange={setChosen}>
          {Object.entries(options).map(([option, label]) => (
            <RadioGroup.Radio key={option} value={option}>
              <RadioGroup.Radio.Label>{formatMessage({ id: label })}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
        <Button type="primary" disabled={!chosen} onPress={() => onSubmit(chosen)}>
          <Button.Text>{formatMessage({ id: 'unit_insights.missing_address.send' })}</Button.Text>
        </Button>
      </View>
    </BottomModalView>
  );
}
