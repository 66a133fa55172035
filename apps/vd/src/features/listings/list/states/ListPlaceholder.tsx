import { useIsFocused } from '@react-navigation/native';
import { Placeholder } from '@tessel/placeholder';
import { useTheme } from '@vd/shell/theme';
import { View } from 'react-native';
import { useCardStyles } from '../../card/styles';

/** What a card shows, where it shows it. */
const parts = [
  { top: 12, left: 12, width: 104, height: 104, borderRadius: 8 },
  { top: 14, left: 128, width: '36%', height: 16 },
  { top: 42, left: 128, width: '52%', height: 16 },
  { top: 68, left: 128, width: '44%', height: 12 },
  { top: 90, left: 128, width: '30%', height: 12 },
  { top: 130, left: 12, width: '40%', height: 12 },
  { top: 176, left: '15%', width: '20%', height: 12 },
  { top: 176, left: '65%', width: '20%', height: 12 },
] as const;

/** Stands in the place of a card. It rests while its screen is not on show. */
export function ListPlaceholder() {
  const { list } = useTheme();
  const { listingCard } = useCardStyles();
  return (
    <View aria-busy style={listingCard.container}>
      <Placeholder
        animation={useIsFocused() ? 'glow' : 'none'}
        height={206}
        style={list.placeholder}
      >
        {parts.map((part) => (
          <View key={`${part.top} ${part.left}`} style={[list.placeholderPart, part]} />
        ))}
      </Placeholder>
    </View>
  );
}
