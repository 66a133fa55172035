import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';

export interface RoundedTagProps {
  title: string;
  onPress?: () => void;
}

/** A pill with a word on it. */
export function RoundedTag({ title, onPress }: RoundedTagProps) {
  const { roundedTag } = useTheme();
  return (
    <Touchable disabled={!onPress} onPress={onPress} style={roundedTag.container}>
      <Text type={Text.types.BodyRegular3} style={roundedTag.title}>
        {title}
      </Text>
    </Touchable>
  );
}
