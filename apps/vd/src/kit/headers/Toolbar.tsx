import { Header } from '@tessel/header';
import { injectViewId } from '@vd/kit/injectViewId';
import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { BackButton, type BackButtonProps } from './BackButton';

export interface ToolbarProps {
  id?: string;
  onPressLeft?: BackButtonProps['onPress'];
  headerTitle?: string;
  iconGoBack?: BackButtonProps['icon'];
  iconStyle?: BackButtonProps['iconStyle'];
  style?: StyleProp<ViewStyle>;
}

/** The header of a screen that draws its own. */
export const Toolbar = memo(
  ({ id, onPressLeft, headerTitle, iconGoBack, iconStyle, style }: ToolbarProps) => (
    <Header
      title={headerTitle}
      titleProps={{ ellipsizeMode: 'clip' }}
      start={
        <BackButton
          id={id && `${id}-back-button`}
          onPress={onPressLeft}
          icon={iconGoBack}
          iconStyle={iconStyle}
        />
      }
      style={style}
      {...injectViewId(id)}
    />
  ),
);
Toolbar.displayName = 'Toolbar';
