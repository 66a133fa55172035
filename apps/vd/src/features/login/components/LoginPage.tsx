import { Background, type BackgroundProps } from '@vd/kit/background';
import { FormScrollView } from '@vd/kit/form-scroll-view';
import { useTheme } from '@vd/shell/theme';

/** The frame of the pages before the login. */
export const LoginPage = ({ isTransparentHeader = true, children }: BackgroundProps) => (
  <Background isTransparentHeader={isTransparentHeader}>
    <FormScrollView contentContainerStyle={useTheme().login.content}>{children}</FormScrollView>
  </Background>
);
