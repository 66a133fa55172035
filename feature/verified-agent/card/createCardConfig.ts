import {
  BadgeVerifiedAwardFill,
  ClockOutline,
  ErrorWarningAlertOutline,
  ItSupportAgentOutline,
  type TesselIcon,
} from '@tessel/icons';
import type { ColorToken } from '@tessel/theme';
import type { VerifiedAgentCardType } from '../model/VerifiedAgentCardType';

interface Look {
  icon: TesselIcon;
  iconBackgroundColor?: ColorToken;
  backgroundColor: ColorToken;
  borderColor?: ColorToken;
}

const offer: Look = {
  icon: BadgeVerifiedAwardFill,
  backgroundColor: 'fill/neutral/secondary',
};
const success: Look = {
  icon: BadgeVerifiedAwardFill,
  iconBackgroundColor: 'fill/success/primary',
  backgroundColor: 'fill/success/secondary',
  borderColor: 'border/success/primary',
};
const waiting: Look = { ...offer, icon: ClockOutline };
const problem: Look = {
  icon: ErrorWarningAlertOutline,
  iconBackgroundColor: 'fill/error/primary',
  backgroundColor: 'fill/error/secondary',
  borderColor: 'border/error/primary',
};

const looks: Record<VerifiedAgentCardType, Look> = {
  preEkyc: offer,
  preData: offer,
  inProgress: offer,
  postEkyc: offer,
  postVerification: success,
  verificationOnHold: waiting,
  badgeRemoved: problem,
  licenseExpired: problem,
  ekycRejected: problem,
  verificationRejected: problem,
  customerSupport: { ...offer, icon: ItSupportAgentOutline },
};

/** How a card looks, and the keys of its texts. */
export const createCardConfig = (cardType: VerifiedAgentCardType) => ({
  ...looks[cardType],
  title: `verified_agent_${cardType}_title`,
  description: `verified_agent_${cardType}_description`,
  buttonText: `verified_agent_${cardType}_button`,
});
