import { HttpFailure } from '@core/http';
import { isAnswerLost, type Settlement } from '@core/lifecycle';
import { DenialReasonType } from '../../../data/listings-wrapper/codes';
import type { AlertData } from '../../../kit/alertAtoms';
import { serverErrorMap } from '../offerings/platformOptionOf';
import { ListingActionType } from '../posting/baseActionTypeAtom';
import { AdProductResponseStatus, getAdProductErrorMessageId } from './adProductErrors';

/** The answer of each portal, or that of the ad-product service. */
interface Reply {
  results?: { isSuccess?: boolean; denialReasons?: string[] }[];
  status?: number;
  /** An earlier order has gone through, and nothing was ordered now. */
  isEarlier?: boolean;
}

interface Context {
  t: (key: string, values?: Record<string, unknown>) => string;
  actionType: ListingActionType;
  /** What the agent's package is called. */
  packageName: string;
}

interface Reading {
  isPosted: boolean;
  alert: AlertData;
}

const successes: unknown[] = [
  AdProductResponseStatus.Success,
  AdProductResponseStatus.SuccessAlias,
];

/** The service may name others. */
const denialTexts: Partial<Record<string, string>> = serverErrorMap;

const replyIn = (data: unknown): Reply => (typeof data === 'object' && data !== null ? data : {});

/** What came of the order, and what the agent is told. */
export function readOutcome(settlement: Settlement<unknown>, context: Context): Reading {
  if (settlement.outcome === 'done') return readReply(replyIn(settlement.reply), context);
  const { outcome, failure } = settlement;
  if (outcome === 'refused' && !isAnswerLost(failure)) {
    const body = failure instanceof HttpFailure ? failure.response.responseData : undefined;
    return refusalOf(replyIn(body), context);
  }
  const { t } = context;
  const alert = {
    heading: t(`preview_${outcome}_title`),
    description: t(`preview_${outcome}_description`),
  };
  return { isPosted: false, alert: { color: 'orange', autoHide: outcome === 'unsent', ...alert } };
}

function readReply(reply: Reply, context: Context): Reading {
  const { t, actionType, packageName } = context;
  const { results, status, isEarlier } = reply;
  const denied = results?.filter(({ isSuccess }) => !isSuccess) ?? [];

  if (results ? denied.length === 0 : successes.includes(status)) {
    const description = t(
      isEarlier ? 'preview_earlier_order_found' : `preview_success_${actionType}`,
    );
    return { isPosted: true, alert: { color: 'green', description } };
  }
  if (results && denied.length < results.length) {
    const heading = t('common_partial_success');
    const reason = denied
      .flatMap(({ denialReasons = [] }) => denialReasons)
      .map((code) => denialTexts[code])
      .find(Boolean);
    const description = [
      t('preview_partial_publish_success'),
      ...(reason ? [t(reason, { packageName })] : []),
    ].join(' ');
    return { isPosted: true, alert: { color: 'orange', heading, description } };
  }
  return denied[0] ? denialOf(denied[0].denialReasons, context) : refusalOf(reply, context);
}

function denialOf(reasons: string[] = [], { t, packageName }: Context): Reading {
  const alert = reasons.includes(DenialReasonType.StateGroupMismatch)
    ? {
        heading: t('preview_error_state_group_mismatch_title'),
        description: t('preview_error_state_group_mismatch_description', { packageName }),
      }
    : {
        heading: t('common_something_went_wrong'),
        description: reasons.join(', ') || t('common_something_went_wrong'),
      };
  return { isPosted: false, alert: { color: 'red', ...alert } };
}

function refusalOf({ status }: Reply, { t, actionType }: Context): Reading {
  const isPost = actionType === ListingActionType.Post;
  const name = t(isPost ? 'preview_action_post_literal' : `preview_action_${actionType}`);
  const description = t(getAdProductErrorMessageId(status), { action: name.toLowerCase() });
  return {
    isPosted: false,
    alert: { color: 'red', heading: t('common_something_went_wrong'), description },
  };
}
