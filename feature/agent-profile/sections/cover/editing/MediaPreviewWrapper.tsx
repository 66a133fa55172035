import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { EditScreenWrapper } from '../../../kit/edit-screen/EditScreenWrapper';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

interface Props {
  title: string;
  onSave: () => void;
  isSaveDisabled?: boolean;
  /** What is shown is still being checked: the button says that it waits. */
  isChecking?: boolean;
  isLocked?: boolean;
  saveButtonTitle?: string;
  contentStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** The dark frame around media of the cover, with one button to save them. */
export function MediaPreviewWrapper({
  title,
  onSave,
  isSaveDisabled,
  isChecking,
  isLocked,
  saveButtonTitle,
  contentStyle,
  children,
}: Props) {
  const translate = useAgentsTranslation();
  return (
    <EditScreenWrapper
      theme="dark"
      isContentScrollable={false}
      isLocked={isLocked}
      header={{ title, titlePosition: 'left' }}
      footer={[
        {
          title: saveButtonTitle ?? translate('save'),
          onPress: onSave,
          disabled: isSaveDisabled,
          loading: isChecking,
          testID: 'save-button',
        },
      ]}
      style={contentStyle}
    >
      {children}
    </EditScreenWrapper>
  );
}
