import { Config } from '@core/env';
import { IconDeskora } from '@vd/kit/icon-font';
import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { ofMarket } from '@vd/shell/constants/markets';
import { Colors, useTheme } from '@vd/shell/theme';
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
