import { useTranslate } from '@core/i18n';
import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Popover } from '@tessel/popover';
import { Text } from '@tessel/text';
import { type ColorToken, useTessel } from '@tessel/theme';
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { VerifiedAgentSlots } from '../model/VerifiedAgentSlots';
import { VERIFIED_AGENT_CARD_IDS } from './VERIFIED_AGENT_CARD_IDS';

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
export function CardFooter({ slots }: { slots: VerifiedAgentSlots }) {
  const { spacing, color } = useTessel();
  const t = useTranslate('VerifiedAgent');
  const [isExplained, setExplained] = useState(false);
  const { backgroundColor, textColor, iconColor } = colors[slots];
  return (
    <View
      testID={VERIFIED_AGENT_CARD_IDS.FOOTER_CONTAINER}
      style={[
        styles.strip,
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
        style={styles.text}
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

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  text: { flexShrink: 1 },
});
