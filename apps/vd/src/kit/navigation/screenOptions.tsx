import { Icons } from '@vd/base/constants/Icons';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { BackButton } from '@vd/kit/headers/BackButton';

/**
 * Slides up over the screen before. A modal of the phone itself would also cover the snackbars and
 * dialogs of the app.
 */
export const modal = { animation: 'slide_from_bottom' } as const;
export const card = { animation: 'default' } as const;

/** A page that an agent leaves by its back button alone. */
export const withoutSwipe = { gestureEnabled: false } as const;

export const withHeader = { headerShown: true } as const;

const CloseButton = ({ id }: { id?: string }) => (
  <BackButton id={id} icon={Icons.Close} iconStyle={useTheme().mainHeader.closeButton} />
);

/** A page that slides up over the tabs, with a cross to close it. */
export const modalPage = (id?: string) => ({
  ...withHeader,
  ...modal,
  headerLeft: () => <CloseButton id={id} />,
});

/** A text among the parameters with which a route was opened. */
export function textParam({ params }: { params?: object }, name: string) {
  const value: unknown = params && Reflect.get(params, name);
  return typeof value === 'string' ? value : '';
}
