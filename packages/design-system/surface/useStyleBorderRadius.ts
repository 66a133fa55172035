/*
 * Looks up radius names in the theme and gives a style with the five matching border radii. The
 * hook supplies the current theme and passes the names to cornerStyle one by one.
 */
import { oncePerTheme, type RadiusName, useTessel } from '@tessel/theme';
import { StyleSheet } from 'react-native';

type Radii = {
  radius?: RadiusName;
  topStartRadius?: RadiusName;
  topEndRadius?: RadiusName;
  bottomStartRadius?: RadiusName;
  bottomEndRadius?: RadiusName;
};

/**
 * The names are matched by position. takeFrame makes a new radii object at each call, while the
 * names in it compare equal between renders.
 */
const cornerStyle = oncePerTheme(
  (
    { borderRadius },
    radius?: RadiusName,
    topStart?: RadiusName,
    topEnd?: RadiusName,
    bottomStart?: RadiusName,
    bottomEnd?: RadiusName,
  ) =>
    StyleSheet.create({
      corners: {
        borderRadius: borderRadius(radius),
        borderTopStartRadius: borderRadius(topStart),
        borderTopEndRadius: borderRadius(topEnd),
        borderBottomStartRadius: borderRadius(bottomStart),
        borderBottomEndRadius: borderRadius(bottomEnd),
      },
    }).corners,
);

/** The corners that radius names mean, in points. */
export const useStyleBorderRadius = (radii: Radii) =>
  cornerStyle(
    useTessel(),
    radii.radius,
    radii.topStartRadius,
    radii.topEndRadius,
    radii.bottomStartRadius,
    radii.bottomEndRadius,
  );
