/*
 * Renders a tab bar and, under it, the card at the selected index. The caller owns that index: a
 * tab press is only reported through onTabChange, and the card changes when a new selectedIndex
 * comes in.
 */
import { useTessel } from '@tessel/theme';
import { MediaCard, type MediaCardProps } from '@vd/kit/media-card';
import { TesselTabs } from '@vd/kit/tessel-tabs';
import { type StyleProp, View, type ViewStyle } from 'react-native';

interface TabbedMediaViewerProps {
  data?: readonly { label?: string; content: MediaCardProps }[];
  selectedIndex: number;
  onTabChange?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Tabs over one card, which shows what belongs to the selected one. */
export function TabbedMediaViewer({
  data = [],
  selectedIndex,
  onTabChange,
  style,
}: TabbedMediaViewerProps) {
  const { spacing } = useTessel();
  // An index outside data gives undefined, and then the tabs show without a card.
  const selected = data[selectedIndex];
  if (data.length === 0) return null;
  return (
    <View style={[{ gap: spacing('x4') }, style]}>
      <TesselTabs
        id="tabbed-media"
        items={data.map(({ label }) => ({ text: label || 'miss label field' }))}
        selectedIndex={selectedIndex}
        onTabChange={onTabChange}
      />
      {selected && <MediaCard key={selectedIndex} {...selected.content} />}
    </View>
  );
}
