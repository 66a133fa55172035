export { Avatar, type AvatarProps } from './Avatar';
export { AvatarBadge, type AvatarBadgeProps } from './AvatarBadge';
export { AvatarIcon, type AvatarIconProps } from './AvatarIcon';
export { AvatarImage, type AvatarImageProps } from './AvatarImage';
