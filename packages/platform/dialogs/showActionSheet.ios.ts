import { ActionSheetIOS, type AlertButton } from 'react-native';

export const showActionSheet = (choices: AlertButton[]) =>
  ActionSheetIOS.showActionSheetWithOptions(
    { options: choices.map(({ text = '' }) => text), cancelButtonIndex: choices.length - 1 },
    (index) => choices[index]?.onPress?.(),
  );
