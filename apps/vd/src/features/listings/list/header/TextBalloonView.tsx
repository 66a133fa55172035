import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import type { ValueOf } from '@vd/shell/constants/ValueOf';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';

export const TextBalloonType = { Orange: 'ORANGE', White: 'WHITE', Teal: 'TEAL' } as const;

interface Props {
  title: string;
  description: string;
  onCloseButtonPress: () => void;
  balloonStyle?: ValueOf<typeof TextBalloonType>;
}

/** A piece of advice that points at what lies above it. */
export function TextBalloonView({
  title,
  description,
  onCloseButtonPress,
  balloonStyle = TextBalloonType.White,
}: Props) {
  const { textBalloon } = useTheme();
  const { formatMessage } = useLocalize();
  const { balloon, text } = {
    [TextBalloonType.Orange]: { balloon: textBalloon.orange, text: textBalloon.lightText },
    [TextBalloonType.Teal]: { balloon: textBalloon.teal, text: textBalloon.lightText },
    [TextBalloonType.White]: { balloon: textBalloon.white, text: textBalloon.darkText },
  }[balloonStyle];
  return (
    <View style={textBalloon.container}>
      <View style={[textBalloon.tip, balloon]} />
      <View style={[textBalloon.body, balloon]}>
        <View style={textBalloon.titleRow}>
          <Text type={Text.types.TextFontPoppinsBold} style={[textBalloon.title, text]}>
            {title}
          </Text>
          <Touchable
            accessibilityRole="button"
            accessibilityLabel={formatMessage({ id: 'kit.close' })}
            onPress={onCloseButtonPress}
            style={textBalloon.closeButton}
          >
            <IconDeskora name={IconDeskora.icons.Close} style={text} />
          </Touchable>
        </View>
        <Text type={Text.types.BodyRegular2} style={text}>
          {description}
        </Text>
      </View>
    </View>
  );
}
