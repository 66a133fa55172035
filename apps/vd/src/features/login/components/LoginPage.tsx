import { Background, type BackgroundProps } from '@vd/kit/background';
import { FormScrollView } from '@vd/kit/form-scroll-view';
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
