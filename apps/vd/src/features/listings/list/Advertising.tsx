import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { gradientLine } from '@vd/kit/gradientLine';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';

const line = gradientLine(154.63, { x: 0.45, y: 1.3 });

/** Stands among the listings and speaks of the paid products. */
export function Advertising() {
  const { advertising, advertisingGradient } = useTheme();
  const { formatMessage } = useLocalize();
  return (
    <Touchable activeOpacity={0.7}>
      <LinearGradient {...line} colors={advertisingGradient} style={advertising.container}>
        <View style={advertising.iconContainer}>
          <IconDeskora name={IconDeskora.icons.Boost} style={advertising.icon} />
        </View>
        <View style={advertising.texts}>
          <Text type={Text.types.SubText1} style={advertising.title}>
            {formatMessage({ id: 'listings.advertising_title' })}
          </Text>
          <Text type={Text.types.Caption} style={advertising.description}>
            {formatMessage({ id: 'listings.advertising_description' })}
          </Text>
        </View>
      </LinearGradient>
    </Touchable>
  );
}
