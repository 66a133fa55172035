import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { CustomHighlightedText } from '@vd/kit/CustomHighlightedText';

interface Props {
  /** The parts of these that match what is typed stand out. */
  lines: readonly string[];
  licence?: string;
  searchText: string;
  onPress: () => void;
}

/** An agent or an agency that a search has found. */
export function MatchRow({ lines, licence, searchText, onPress }: Props) {
  const { spacing } = useTessel();
  return (
    <Surface.Pressable
      accessibilityRole="button"
      borderColor="border/active/secondary"
      borderBottomWidth={1}
      onPress={onPress}
      style={{ gap: spacing('x1'), padding: spacing('x4') }}
    >
      {lines.filter(Boolean).map((line) => (
        <CustomHighlightedText
          key={line}
          prefix
          text={line}
          value={searchText}
          baseStyle="body/s"
          highlightedStyle="label/m"
          highlightedColor="text/error/primary"
        />
      ))}
      {!!licence && (
        <Text typography="body/s" color="text/active/secondary">
          {licence}
        </Text>
      )}
    </Surface.Pressable>
  );
}
