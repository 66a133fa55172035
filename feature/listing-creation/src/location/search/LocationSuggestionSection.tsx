import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import type { FoundPlace } from '../../data/search/ProjectRepository';
import { useStepTexts } from '../../steps/fields/useStepTexts';
import { SearchStrip } from './SearchStrip';

interface Props {
  suggestions: readonly FoundPlace[];
  onPress: (suggestion: FoundPlace) => void;
}

/** Places that the agent may have meant. */
export function LocationSuggestionSection({ suggestions, onPress }: Props) {
  const t = useStepTexts();
  const { spacing } = useTessel();
  return suggestions.map((suggestion) => (
    <View
      key={suggestion.id}
      style={{ paddingHorizontal: spacing('x4'), paddingTop: spacing('x3') }}
    >
      <SearchStrip
        question={t('do_you_mean')}
        link={[suggestion.displayText.en, suggestion.displayDescription?.en]
          .filter(Boolean)
          .join(', ')}
        onPress={() => onPress(suggestion)}
      />
    </View>
  ));
}
