import { FormScrollView } from '@platform/form-scroll-view';
import { Background, type BackgroundProps } from '@vd/kit/background';
import { useTheme } from '@vd/shell/theme';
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
