import { Modal as PlatformModal } from '@platform/modal';
import { render, screen, userEvent } from '@testing-library/react-native';
import { Modal, type ModalProps } from './Modal';

const title = 'Delete this listing?';

const show = (modal: ModalProps) =>
  render(
    <Modal {...modal}>
      <Modal.Header>
        <Modal.Header.Title>{title}</Modal.Header.Title>
      </Modal.Header>
    </Modal>,
  );

test('a press beside the card, and the back button, ask the caller to close', async () => {
  const onDismiss = jest.fn();
  show({ isVisible: true, onDismiss });
  await userEvent.press(screen.getByRole('button', { name: 'Dismiss' }));
  screen.getByTestId('tessel-modal').props.onRequestClose();
  expect(onDismiss).toHaveBeenCalledTimes(2);
  expect(screen.getByText(title)).toBeOnTheScreen();
});

test('a caller who has hidden the modal is not asked to close once it is gone', () => {
  const onDismiss = jest.fn();
  const { rerender } = render(<Modal isVisible onDismiss={onDismiss} />);
  const tellGone = () => screen.UNSAFE_getByType(PlatformModal).props.onDismiss();
  tellGone();
  expect(onDismiss).toHaveBeenCalledTimes(1);

  rerender(<Modal isVisible={false} onDismiss={onDismiss} />);
  tellGone();
  expect(onDismiss).toHaveBeenCalledTimes(1);
});

test.each<[ModalProps, isShown: boolean, hasMask: boolean]>([
  [{}, false, false],
  [{ isVisible: true, onDismiss() {} }, true, true],
  [{ visible: true, onDismiss() {} }, true, true],
  // A button that does nothing would only mislead who hears of it.
  [{ isVisible: true }, true, false],
  [{ isVisible: true, onDismiss() {}, hasMask: false }, true, false],
  [{ useModal: false, onDismiss() {} }, true, false],
])('given %p, what is asked for is shown', (modal, isShown, hasMask) => {
  show(modal);
  expect(Boolean(screen.queryByText(title))).toBe(isShown);
  expect(Boolean(screen.queryByRole('button', { name: 'Dismiss' }))).toBe(hasMask);
});
