/*
 * Renders sample avatars for looking at, grouped by what varies: size, shape, portrait, disabled
 * state and a photo that fails to load. The pictures are inline data, so no sample depends on the
 * network.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar, type AvatarProps } from './Avatar';
import type { AvatarShape, AvatarSize } from './avatarSize';

/**
 * Encoding is needed because a bare `#`, as in the fill colours, would end the data of the URL.
 */
const photo = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 40 40"><rect width="40" height="40" fill="#94B2FF"/><circle cx="20" cy="16" r="8" fill="#F2A926"/><path d="M4 40a16 14 0 0 1 32 0z" fill="#0C59BC"/></svg>',
)}`;
const press = () => undefined;

/**
 * Lists all sizes in one row. With the badge switched on, 'xs' still shows none, as its badge size
 * is 0.
 */
const Sizes = (props: AvatarProps) => (
  <View style={styles.row}>
    {(['xs', 'sm', 'md', 'lg', 'xl'] satisfies AvatarSize[]).map((size) => (
      <Avatar key={size} size={size} {...props} />
    ))}
  </View>
);

export const Photo = () => <Sizes src={photo} shouldShowBadge onClick={press} />;
export const WithoutPhoto = () => <Sizes shouldShowBadge />;
export const Shapes = () => (
  <View style={styles.row}>
    {(['round', 'rectangle', 'square'] satisfies AvatarShape[]).map((shape) => (
      <Avatar key={shape} shape={shape} size="lg" src={photo} shouldShowBadge />
    ))}
  </View>
);
/**
 * 'other' is neither of the two named genders and so shows the neutral portrait.
 */
export const Portraits = () => (
  <View style={styles.row}>
    {['male', 'female', 'other'].map((gender) => (
      <Avatar key={gender} gender={gender} size="lg" />
    ))}
  </View>
);
export const Disabled = () => (
  <View style={styles.row}>
    <Avatar disabled src={photo} shouldShowBadge />
    <Avatar disabled shouldShowBadge />
  </View>
);
/**
 * Shows the three steps after a failure in order: the fallback picture, then the portrait for the
 * gender, then the icon.
 */
export const BrokenPhoto = () => (
  <View style={styles.row}>
    <Avatar src="data:image/png;base64,broken" fallback={photo} />
    <Avatar src="data:image/png;base64,broken" gender="female" />
    <Avatar src="data:image/png;base64,broken" />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
});
