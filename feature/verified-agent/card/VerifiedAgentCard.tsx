import { useFeatureTexts, useTranslate } from '@core/i18n';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ChevronRightOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { Pressable, StyleSheet, View } from 'react-native';
import { getLicenseDetails } from '../model/LicenseType';
import { VerifiedAgentCardSize } from '../model/VerifiedAgentCardSize';
import type { VerifiedAgentCardType } from '../model/VerifiedAgentCardType';
import type { VerifiedAgentSlots } from '../model/VerifiedAgentSlots';
import { VerifiedAgentTranslation } from '../VerifiedAgentTranslation';
import { CardFooter } from './CardFooter';
import { createCardConfig } from './createCardConfig';
import { VERIFIED_AGENT_CARD_IDS } from './VERIFIED_AGENT_CARD_IDS';
import { VerifiedAgentIcon } from './VerifiedAgentIcon';

interface Props {
  cardType: VerifiedAgentCardType;
  cardSize?: VerifiedAgentCardSize;
  licenseNumber?: string;
  footerText?: VerifiedAgentSlots;
  /** Without it there is nothing to press. */
  onActionButtonPress?: () => void;
}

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
