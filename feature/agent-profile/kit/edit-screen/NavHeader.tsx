import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { ArrowLeftOutline, type TesselIcon } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import type { EditTheme } from './EditTheme';

export interface NavHeaderProps {
  title?: string;
  titlePosition?: 'left' | 'center';
  /** Leads back. */
  icon?: TesselIcon;
  theme?: EditTheme;
}

/** The title of a screen, and the way back. */
export function NavHeader({
  title,
  titlePosition = 'left',
  icon: Icon = ArrowLeftOutline,
  theme = 'light',
}: NavHeaderProps) {
  const { color, spacing } = useTessel();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const translate = useAgentsTranslation();
  const isDark = theme === 'dark';

  return (
    <View
      style={[
        styles.row,
        {
          gap: spacing('x4'),
          paddingHorizontal: spacing('x4'),
          paddingVertical: spacing('x3'),
          paddingTop: top + spacing('x3'),
          backgroundColor: color(isDark ? 'fill/static/secondary' : 'fill/static/primary'),
        },
      ]}
    >
      <RoundButton
        small
        type={isDark ? 'dark' : 'secondary'}
        accessibilityLabel={translate('back')}
        testID="header-back-button"
        onPress={() => navigation.goBack()}
      >
        <Icon />
      </RoundButton>
      <Text
        role="heading"
        typography="label/l"
        color={isDark ? 'text/static/primary' : 'text/static/secondary'}
        numberOfLines={1}
        style={[styles.title, { textAlign: titlePosition }]}
      >
        {title}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
});
