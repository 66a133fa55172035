import { Header } from '@tessel/header';
import { injectViewId } from '@vd/kit/injectViewId';
import { memo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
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
          iconStyle={[iconStyle, styles.centred]}
        />
      }
      style={style}
      {...injectViewId(id)}
    />
  ),
);
Toolbar.displayName = 'Toolbar';

// Some callers give the arrow a distance to the title, which would push it aside in its circle.
const styles = StyleSheet.create({ centred: { marginRight: 0 } });
