import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { ArrowLeftOutline, SharerightOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAgentsTranslation } from '../useAgentsTranslation';

const stylesOf = oncePerTheme(({ color, spacing }) =>
  StyleSheet.create({
    bar: { backgroundColor: color('fill/neutral/secondary') },
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      marginHorizontal: spacing('x4'),
      paddingVertical: spacing('x3'),
    },
    title: { flex: 1, marginLeft: spacing('x4') },
  }),
);

export function ProfileHeader({ rightIconPress }: { rightIconPress: () => void }) {
  const styles = stylesOf(useTessel());
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const translate = useAgentsTranslation();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <RoundButton small accessibilityLabel={translate('back')} onPress={navigation.goBack}>
          <ArrowLeftOutline />
        </RoundButton>
        <Text role="heading" typography="label/l" numberOfLines={1} style={styles.title}>
          {translate('profile')}
        </Text>
        <RoundButton small accessibilityLabel={translate('share')} onPress={rightIconPress}>
          <SharerightOutline />
        </RoundButton>
      </View>
    </View>
  );
}
