import { Placeholder } from '@tessel/placeholder';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { LeadsPlaceholder } from '@vd/domain/home/LeadsPlaceholder';
import { View } from 'react-native';

/** Two sections as they mostly are, the listings and the leads, so that nothing jumps. */
export function HomePlaceholder() {
  const { home } = useTheme();
  return (
    <>
      <View style={home.placeholders}>
        <Placeholder style={home.titlePlaceholder} />
        <View style={home.placeholderRow}>
          {[0, 1, 2].map((place) => (
            <Placeholder key={place} borderRadius="large" style={home.countPlaceholder} />
          ))}
        </View>
      </View>
      <LeadsPlaceholder />
    </>
  );
}
