import { translationOf, useFeatureTexts, useTranslate } from '@core/i18n';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  BadgeVerifiedAwardFill,
  ChevronRightOutline,
  ClockOutline,
  ErrorWarningAlertOutline,
  InfoCircleTooltipOutline,
  ItSupportAgentOutline,
  type TesselIcon,
} from '@tessel/icons';
import { Popover } from '@tessel/popover';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { type ColorToken, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { getLicenseDetails } from './model/LicenseType';
import { VerifiedAgentCardSize } from './model/VerifiedAgentCardSize';
import type { VerifiedAgentCardType } from './model/VerifiedAgentCardType';
import type { VerifiedAgentSlots } from './model/VerifiedAgentSlots';
import { en } from './texts/en';
import { th } from './texts/th';

interface Props {
  cardType: VerifiedAgentCardType;
  cardSize?: VerifiedAgentCardSize;
  licenseNumber?: string;
  footerText?: VerifiedAgentSlots;
  /** Without it there is nothing to press. */
  onActionButtonPress?: () => void;
}

const VERIFIED_AGENT_CARD_IDS = {
  CONTAINER: 'verified_agent_card_container',
  ICON: 'verified_agent_card_icon',
  TITLE_TEXT: 'verified_agent_card_title_text',
  DESCRIPTION_TEXT: 'verified_agent_card_description_text',
  ACTION_BUTTON: 'verified_agent_card_action_button',
  CHEVRON_ICON: 'verified_agent_card_chevron_icon',
  FOOTER_CONTAINER: 'verified_agent_card_footer_container',
  FOOTER_TEXT: 'verified_agent_card_footer_text',
  INFO_ICON: 'verified_agent_card_info_icon',
} as const;

const VerifiedAgentTranslation = translationOf('VerifiedAgent', en, th);

/** Tells agents where they stand on the way to a verified profile, and what comes next. */
export function VerifiedAgentCard({
  cardType,
  cardSize = VerifiedAgentCardSize.Large,
  licenseNumber,
  footerText,
  onActionButtonPress,
}: Props) {
  useFeatureTexts(VerifiedAgentTranslation);
  const t = useTranslate('VerifiedAgent');
  const { spacing } = useTessel();
  const isLarge = cardSize === VerifiedAgentCardSize.Large;
  const config = createCardConfig(cardType);
  const licenseType =
    getLicenseDetails(licenseNumber)?.licenseType ?? t('verified_agent_any_license');

  return (
    <Surface
      testID={VERIFIED_AGENT_CARD_IDS.CONTAINER}
      backgroundColor={config.backgroundColor}
      borderColor={config.borderColor ?? 'border/active/secondary'}
      borderWidth={1}
      borderRadius="medium"
    >
      <View style={[styles.body, { padding: spacing('x4'), gap: spacing('x3') }]}>
        <VerifiedAgentIcon
          icon={config.icon}
          iconSize={isLarge ? 24 : 16}
          backgroundColor={config.iconBackgroundColor}
          testID={VERIFIED_AGENT_CARD_IDS.ICON}
        />
        <View style={[styles.texts, { gap: spacing('x1') }]}>
          <Text
            typography={isLarge ? 'label/m' : 'label/s'}
            testID={VERIFIED_AGENT_CARD_IDS.TITLE_TEXT}
          >
            {t(config.title).replace('{licenseType}', licenseType)}
          </Text>
          <Text
            typography={isLarge ? 'body/xs' : 'caption/xs'}
            testID={VERIFIED_AGENT_CARD_IDS.DESCRIPTION_TEXT}
          >
            {t(config.description)}
          </Text>
          {isLarge && onActionButtonPress && (
            <Button
              small
              type="secondary"
              testID={VERIFIED_AGENT_CARD_IDS.ACTION_BUTTON}
              onPress={onActionButtonPress}
              style={[styles.button, { marginTop: spacing('x2') }]}
            >
              <Button.Text>{t(config.buttonText)}</Button.Text>
            </Button>
          )}
        </View>
        {!isLarge && onActionButtonPress && (
          <Pressable
            role="button"
            aria-label={t(config.buttonText)}
            hitSlop={14}
            testID={VERIFIED_AGENT_CARD_IDS.CHEVRON_ICON}
            onPress={onActionButtonPress}
          >
            <Icon icon={ChevronRightOutline} width={16} height={16} />
          </Pressable>
        )}
      </View>
      {footerText && <CardFooter slots={footerText} />}
    </Surface>
  );
}

const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
  button: { alignSelf: 'flex-start' },
});

interface VerifiedAgentIconProps {
  icon: TesselIcon;
  iconSize?: number;
  backgroundColor?: ColorToken;
  testID?: string;
}

function VerifiedAgentIcon({
  icon,
  iconSize = 16,
  backgroundColor = 'fill/brand/blue',
  testID,
}: VerifiedAgentIconProps) {
  const { spacing } = useTessel();
  return (
    <Surface
      testID={testID}
      backgroundColor={backgroundColor}
      borderRadius="large"
      style={[verifiedAgentIconStyles.box, { padding: spacing('x1'), marginBottom: spacing('x2') }]}
    >
      <Icon icon={icon} color="icon/active/tertiary" width={iconSize} height={iconSize} />
    </Surface>
  );
}

const verifiedAgentIconStyles = StyleSheet.create({ box: { alignSelf: 'flex-start' } });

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
const createCardConfig = (cardType: VerifiedAgentCardType) => ({
  ...looks[cardType],
  title: `verified_agent_${cardType}_title`,
  description: `verified_agent_${cardType}_description`,
  buttonText: `verified_agent_${cardType}_button`,
});

interface Colors {
  backgroundColor: ColorToken;
  textColor: ColorToken;
  iconColor: ColorToken;
}

const free: Colors = {
  backgroundColor: 'fill/success/secondary',
  textColor: 'text/success/primary',
  iconColor: 'icon/success/primary',
};
const scarce: Colors = {
  backgroundColor: 'fill/warning/secondary',
  textColor: 'text/warning/primary',
  iconColor: 'icon/warning/tertiary',
};

/** The fewer places are left, the more it warns. */
const colors: Record<VerifiedAgentSlots, Colors> = {
  more_than_300_slots: free,
  between_100_300_slots: scarce,
  less_than_100_slots: scarce,
  slots_full: {
    backgroundColor: 'fill/neutral/primary',
    textColor: 'text/active/secondary',
    iconColor: 'icon/active/secondary',
  },
};

/** How many places are left for verified agents. */
function CardFooter({ slots }: { slots: VerifiedAgentSlots }) {
  const { spacing, color } = useTessel();
  const t = useTranslate('VerifiedAgent');
  const [isExplained, setExplained] = useState(false);
  const { backgroundColor, textColor, iconColor } = colors[slots];
  return (
    <View
      testID={VERIFIED_AGENT_CARD_IDS.FOOTER_CONTAINER}
      style={[
        cardFooterStyles.strip,
        {
          gap: spacing('x2'),
          paddingVertical: spacing('x2'),
          paddingHorizontal: spacing('x4'),
          backgroundColor: color(backgroundColor),
        },
      ]}
    >
      <Text
        typography="caption/xs"
        color={textColor}
        testID={VERIFIED_AGENT_CARD_IDS.FOOTER_TEXT}
        style={cardFooterStyles.text}
      >
        {t(`verified_agent_pre_ekyc_card_footer_${slots}`)}
      </Text>
      <Popover
        isVisible={isExplained}
        placement="bottom-center"
        withoutActionButton
        text={t('verified_agent_popover_slot_text')}
        onDismiss={() => setExplained(false)}
      >
        <Pressable
          role="button"
          aria-label={t('verified_agent_popover_label')}
          hitSlop={14}
          testID={VERIFIED_AGENT_CARD_IDS.INFO_ICON}
          onPress={() => setExplained(true)}
        >
          <Icon icon={InfoCircleTooltipOutline} color={iconColor} width={16} height={16} />
        </Pressable>
      </Popover>
    </View>
  );
}

const cardFooterStyles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
