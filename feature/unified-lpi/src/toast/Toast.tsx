import type { ComponentProps } from 'react';
import ToastHost, { type ToastConfig, type ToastOptions } from 'react-native-toast-message';
import { NeutralToast } from './NeutralToast';
import { SuccessToast } from './SuccessToast';

const looks: ToastConfig = {
  success: ({ props }) => <SuccessToast {...props} />,
  neutral: ({ props }) => <NeutralToast {...props} />,
};

/** Where the toasts of the insights show. */
export const GlobalToast = () => <ToastHost config={looks} />;

type ShowOptions = Pick<
  ToastOptions,
  | 'visibilityTime'
  | 'position'
  | 'topOffset'
  | 'bottomOffset'
  | 'keyboardOffset'
  | 'avoidKeyboard'
  | 'onShow'
  | 'onHide'
>;
type ShowRequest = ShowOptions &
  (
    | ({ type: 'success' } & ComponentProps<typeof SuccessToast>)
    | ({ type: 'neutral' } & ComponentProps<typeof NeutralToast>)
  );

/** Tells the agent something in passing. */
export const Toast = {
  show({
    type,
    visibilityTime,
    position,
    topOffset,
    bottomOffset,
    keyboardOffset,
    avoidKeyboard: _,
    onShow,
    onHide,
    ...props
  }: ShowRequest) {
    ToastHost.show({
      type,
      visibilityTime: visibilityTime || 4000,
      position: position || 'bottom',
      topOffset: topOffset || 40,
      bottomOffset: bottomOffset || 10,
      keyboardOffset: keyboardOffset || 10,
      avoidKeyboard: true,
      onShow,
      onHide,
      props,
    });
  },
  hide: () => ToastHost.hide(),
};
