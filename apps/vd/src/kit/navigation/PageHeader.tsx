import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { BackButton } from '@vd/kit/headers/BackButton';
import { Text } from '@vd/kit/text/Text';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The header of every stack of the shell, which looks the same on all phones. */
export function PageHeader({ options }: NativeStackHeaderProps) {
  const { toolbarStyle, mainHeader } = useTheme();
  const { top } = useSafeAreaInsets();
  const { title = '', headerTitle = title, headerLeft, headerRight, headerStyle } = options;
  const look = { canGoBack: true, tintColor: undefined };
  return (
    <View style={[mainHeader.container, { paddingTop: top }, headerStyle]}>
      <View style={[toolbarStyle.container, styles.row]}>
        {headerLeft ? headerLeft(look) : <BackButton id="back-button" />}
        <View style={toolbarStyle.textContainer}>
          {typeof headerTitle === 'function' ? (
            headerTitle({ children: title })
          ) : (
            <Text role="heading" style={mainHeader.title} numberOfLines={1}>
              {headerTitle}
            </Text>
          )}
        </View>
        {headerRight?.(look)}
      </View>
    </View>
  );
}

// The colour is that of the whole header.
const styles = StyleSheet.create({ row: { backgroundColor: 'transparent' } });
