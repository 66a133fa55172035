/*
 * Builds an alert out of parts that share one colour. `Alert` looks up the look for its `color`,
 * paints the surface with it and puts the colour into context; the icon, the texts and the close
 * button read it there and choose their own tokens. The parts therefore work only inside an alert
 * and throw elsewhere.
 */
import { cloneIcon, Icon } from '@tessel/icon';
import { CrossedSmallDeleteRemoveOutline, type TesselIconProps } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import {
  DefaultSurfaceForeground,
  Surface,
  type SurfacePressableProps,
  type SurfaceProps,
  stateToToken,
} from '@tessel/surface';
import { Text, type TextProps } from '@tessel/text';
import { useTessel, withStaticProperties } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { type AlertColor, AlertContextProvider, useAlert } from './AlertContextProvider';
import { iconColor, lookOf, useAlertIconColor, useAlertTextColor } from './alertColors';

export const ICON_SIZE = 24;

export type AlertProps = SurfaceProps & { color?: AlertColor };

function AlertComponent({ color, style, testID = 'tessel-alert', ...view }: AlertProps) {
  const { alertsBorderRadius, spacing } = useTessel();
  // A look without a border gets width 0, and an unknown or absent colour gets the plain look.
  const { background, border, elevation } = lookOf(color);
  const borderWidth = border ? 1 : 0;
  // `spacing` takes the border off the padding, 16 becoming 15 beside a border of 1, so the
  // content starts at the same distance from the edge in each colour. The spread comes last, so
  // surface props given by the caller win over those of the look.
  return (
    <AlertContextProvider value={{ color }}>
      <Surface
        role="alert"
        aria-live="polite"
        backgroundColor={background}
        borderColor={border}
        borderWidth={borderWidth}
        borderRadius={alertsBorderRadius()}
        elevation={elevation}
        testID={testID}
        style={[styles.alert, { padding: spacing('x4', borderWidth), gap: spacing('x2') }, style]}
        {...view}
      />
    </AlertContextProvider>
  );
}
AlertComponent.displayName = 'Alert';

/**
 * A drawing passed as child replaces the default of the colour, yet still gets the shared size and
 * fill. Props set on this part come last and override both.
 */
function AlertIcon({ children, ...icon }: TesselIconProps & { children?: ReactNode }) {
  const { defaultIcon: DefaultIcon } = lookOf(useAlert());
  const fill = useTessel().color(useAlertIconColor());
  return cloneIcon(children ?? <DefaultIcon />, {
    width: ICON_SIZE,
    height: ICON_SIZE,
    fill,
    ...icon,
  });
}
AlertIcon.displayName = 'Alert.Icon';

/**
 * The negative margin cancels the padding, so the button takes up 24 by 24 in the row whatever
 * `x1` is; `hitSlop` then widens the touch area by another 8 on each side. A caller's `style`
 * comes after these and must keep the two in balance.
 */
function AlertCloseButton({ style, ...pressable }: SurfacePressableProps) {
  const padding = useTessel().spacing('x1');
  const color = iconColor(useAlert());
  const { close } = useLabels();
  return (
    <Surface.Pressable
      aria-label={close}
      borderRadius="full"
      hitSlop={8}
      foregroundColor={DefaultSurfaceForeground}
      {...pressable}
      // The touch area grows around the cross without moving what is beside it.
      style={(state) => [{ padding, margin: -padding }, stateToToken(style, state)]}
    >
      <Icon
        icon={CrossedSmallDeleteRemoveOutline}
        color={color}
        width={ICON_SIZE}
        height={ICON_SIZE}
      />
    </Surface.Pressable>
  );
}
AlertCloseButton.displayName = 'Alert.CloseButton';

const AlertLayout = ({ style, ...view }: ViewProps) => (
  <View {...view} style={[styles.layout, { gap: useTessel().spacing('x2') }, style]} />
);
AlertLayout.displayName = 'Alert.Layout';

/**
 * Long texts are cut after two lines unless the caller sets `numberOfLines`. Colour comes from the
 * alert, but a `color` prop stands later and wins.
 */
const AlertText = ({ numberOfLines = 2, ...text }: TextProps) => (
  <Text numberOfLines={numberOfLines} ellipsizeMode="tail" color={useAlertTextColor()} {...text} />
);

const AlertLayoutTitle = (text: TextProps) => <AlertText typography="label/m" {...text} />;
AlertLayoutTitle.displayName = 'Alert.Layout.Title';

const AlertLayoutBodyText = (text: TextProps) => <AlertText typography="body/xs" {...text} />;
AlertLayoutBodyText.displayName = 'Alert.Layout.BodyText';

/** A message within the page. */
export const Alert = withStaticProperties(AlertComponent, {
  Icon: AlertIcon,
  CloseButton: AlertCloseButton,
  Layout: withStaticProperties(AlertLayout, {
    Title: AlertLayoutTitle,
    BodyText: AlertLayoutBodyText,
  }),
});

const styles = StyleSheet.create({
  alert: { flexDirection: 'row', alignItems: 'flex-start' },
  layout: { flex: 1 },
});
