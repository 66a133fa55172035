/*
 * A small underlined row that opens the guidelines. The title it shows travels along as a
 * parameter and becomes the header there, so link and page read the same.
 */
import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { Pressable, StyleSheet } from 'react-native';
import { Screen } from '../../Screen';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';

/**
 * Gives back the row itself and not the whole sheet, so it can go straight into style. paddingTop
 * wins over the general padding, which leaves space on the other three sides.
 */
const rowStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      row: {
        flexDirection: 'row',
        alignItems: 'center',
        gap: spacing('x2'),
        padding: spacing('x4'),
        paddingTop: 0,
      },
    }).row,
);

export function ContentMediaGuidelinesLink() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const title = translate('content_media_guidelines_title');
  return (
    <Pressable
      accessibilityRole="link"
      onPress={() => navigation.push(Screen.ContentMediaGuidelines, { title })}
      style={rowStyle(useTessel())}
    >
      <Icon icon={InfoCircleTooltipOutline} width={16} height={16} color="icon/neutral/primary" />
      <Text typography="caption/xs" color="text/active/secondary" underline>
        {title}
      </Text>
    </Pressable>
  );
}
