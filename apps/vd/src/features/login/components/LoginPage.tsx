import { FormScrollView } from '@platform/form-scroll-view';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import type { BackgroundProps } from '@vd/kit/Background';
import { Background } from '@vd/kit/Background';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The frame of the pages before the login. */
export function LoginPage({ isTransparentHeader = true, children }: BackgroundProps) {
  const { content } = useTheme().login;
  const { bottom } = useSafeAreaInsets();
  return (
    <Background isTransparentHeader={isTransparentHeader} style={{ paddingBottom: bottom }}>
      <FormScrollView contentContainerStyle={content}>{children}</FormScrollView>
    </Background>
  );
}
