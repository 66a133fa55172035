import { Text, type TextProps } from '@tessel/text';

export interface MeasuredTextProps extends TextProps {
  children: string;
  onLines: (lines: string[]) => void;
}

/** Tells which lines its text is laid out in. */
export const MeasuredText = ({ onLines, ...text }: MeasuredTextProps) => (
  <Text
    {...text}
    onTextLayout={({ nativeEvent }) => onLines(nativeEvent.lines.map((line) => line.text))}
  />
);
