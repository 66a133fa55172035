import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import { Button } from '@orl/kit/Button';
import type { IconName } from '@orl/kit/icon/glyphs';
import { Text } from '@orl/kit/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  navigation: { goBack: () => void };
  title?: string;
  headerLeftIcon?: IconName;
  /** Goes back, unless given. */
  headerLeftOnPress?: () => void;
  headerRight?: ReactNode;
  testId?: string;
}

/** The top bar of a screen, below the phone's own. */
export function Header({
  navigation,
  title,
  headerLeftIcon = 'chevron_left',
  headerLeftOnPress = () => navigation.goBack(),
  headerRight,
  testId = '',
}: Props) {
  const { top } = useSafeAreaInsets();
  const { injectTestId } = useTestUtils();
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <Button
        iconStart={headerLeftIcon}
        aria-label={headerLeftIcon === 'chevron_left' ? 'Back' : 'Close'}
        onPress={headerLeftOnPress}
        style={styles.side}
        {...injectTestId(testId)}
      />
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <View style={styles.right}>{headerRight}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider,
  },
  side: { width: 56, height: 56 },
  title: { ...Fonts.weight500_20, color: Tones.ink, flex: 1 },
  right: { paddingHorizontal: 16 },
});
