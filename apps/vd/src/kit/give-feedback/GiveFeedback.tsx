import { Config } from '@core/env';
import { links } from '@platform/links';
import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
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
