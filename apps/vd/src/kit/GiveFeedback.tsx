import { Config } from '@core/env';
import { links } from '@platform/links';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { View, type ViewProps } from 'react-native';

/** Asks what an agent thinks of the app, to be told in a chat. */
export function GiveFeedback({ onLayout }: Pick<ViewProps, 'onLayout'>) {
  const { giveFeedback } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <View style={giveFeedback.container} onLayout={onLayout} {...injectViewId('give-feedback')}>
      <IconDeskora name={IconDeskora.icons.Star} style={giveFeedback.icon} />
      <Text style={giveFeedback.title}>{formatMessage({ id: 'give_feedback.title' })}</Text>
      <Touchable id="give-feedback-button" hitSlop={12} onPress={() => links.open(Config.WHATSAPP)}>
        <Text type={Text.types.Button} style={giveFeedback.btnGiveFeedback}>
          {formatMessage({ id: 'give_feedback.btn_feedback' })}
        </Text>
      </Touchable>
    </View>
  );
}
