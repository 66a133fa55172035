import { Placeholder } from '@tessel/placeholder';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { View } from 'react-native';

/** Where the latest leads will appear. */
export function LeadsPlaceholder() {
  const { home } = useTheme();
  return (
    <View style={home.placeholders}>
      <Placeholder style={home.titlePlaceholder} />
      {[0, 1, 2].map((place) => (
        <Placeholder key={place} borderRadius="medium" style={home.leadPlaceholder} />
      ))}
    </View>
  );
}
