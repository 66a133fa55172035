import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { type StyleProp, View, type ViewStyle } from 'react-native';

const { EmojiHappy, EmojiNeutral } = IconDeskora.icons;

const levels = [
  { from: 100, look: 'high', icon: EmojiHappy },
  { from: 70, look: 'medium', icon: EmojiNeutral },
] as const;
const lowest = { look: 'low', icon: EmojiNeutral } as const;

export interface QualityBadgeProps {
  id?: string;
  /** In per cent. */
  quality?: number;
  containerStyle?: StyleProp<ViewStyle>;
}

/** How complete a listing is. */
export function QualityBadge({ id, quality = 0, containerStyle }: QualityBadgeProps) {
  const { qualityBadge } = useTheme();
  const { look, icon } = levels.find(({ from }) => quality >= from) ?? lowest;
  const part = (name: string) => id && `${id}-quality-badge-${name}`;

  return (
    <View
      style={[qualityBadge.container, qualityBadge[look], containerStyle]}
      {...injectViewId(part('container'))}
    >
      <IconDeskora name={icon} style={qualityBadge.icon} id={part('icon')} />
      <Text type={Text.types.BodySmall1} id={part('text')}>{`${quality}%`}</Text>
    </View>
  );
}
