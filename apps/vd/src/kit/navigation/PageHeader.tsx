import type { NativeStackHeaderProps } from '@react-navigation/native-stack';
import { Header } from '@tessel/header';
import { BackButton } from '@vd/kit/headers/BackButton';
import { StyleSheet, type ViewStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

const usualHeight = 64;

/** The header of every stack of the shell, which looks the same on all phones. */
export function PageHeader({ options }: NativeStackHeaderProps) {
  const { top } = useSafeAreaInsets();
  const { title = '', headerTitle = title, headerLeft, headerRight, headerStyle } = options;
  // A higher one is given its height with the phone's own bar, which takes more on some phones than on others.
  const { minHeight = 0, ...style } = StyleSheet.flatten<ViewStyle>(headerStyle) ?? {};
  const look = { canGoBack: true, tintColor: undefined };
  return (
    <Header
      top={top}
      height={Math.max(usualHeight, Number(minHeight) - top)}
      borderBottomWidth={options.headerTransparent ? 0 : 1}
      start={headerLeft ? headerLeft(look) : <BackButton id="back-button" />}
      title={typeof headerTitle === 'function' ? headerTitle({ children: title }) : headerTitle}
      style={style}
    >
      {headerRight?.(look)}
    </Header>
  );
}
