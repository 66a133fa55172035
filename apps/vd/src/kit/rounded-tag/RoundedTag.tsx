import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useTheme } from '@vd/shell/theme';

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
