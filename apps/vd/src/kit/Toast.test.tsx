import { render, screen } from '@testing-library/react-native';
import type { ToastProps } from '@vd/kit/Toast';
import { Toast } from '@vd/kit/Toast';

test.each<[Partial<ToastProps>, bottom: number | undefined]>([
  [{ visible: false }, undefined],
  [{}, 28],
  [{ offsetBottomNav: true }, 112],
  [{ offsetBottomNav: true, style: { bottom: 200 } }, 200],
])('a toast given %j stands %s above the safe area', (props, bottom) => {
  render(<Toast visible message="Link copied" {...props} />);

  const toast = screen.queryByTestId('test-toast-base-view');
  if (bottom) expect(toast).toHaveStyle({ bottom });
  else expect(toast).toBeNull();
});
