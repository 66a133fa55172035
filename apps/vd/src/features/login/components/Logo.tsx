import { Config } from '@core/env';
import { ofMarket } from '@vd/base/constants/markets';
import { Colors } from '@vd/base/theme/Colors';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { View } from 'react-native';

const emblemColor = ofMarket({ sg: Colors.thunderbird, my: Colors.thunderbird, th: Colors.vdBlue });

/** The name of the app beside its emblem, which has the colour of the market's portal. */
export function Logo() {
  const { deskoraLoginLogo, logo } = useTheme();
  return (
    <View style={[logo.container, deskoraLoginLogo]} {...injectViewId('img-logo')}>
      <View style={[logo.emblem, { backgroundColor: emblemColor }]}>
        <IconDeskora name={IconDeskora.icons.Home} style={logo.icon} />
      </View>
      <Text type="h1">{Config.APP_NAME}</Text>
    </View>
  );
}
