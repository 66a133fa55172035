import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { useEffect, useState } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

export interface CountdownTickerProps {
  /** In seconds. */
  until: number;
  textStyle?: StyleProp<TextStyle>;
}

const twoDigits = (value: number) => `${value}`.padStart(2, '0');

/** Counts down to zero, and stays there. */
export function CountdownTicker({ until, textStyle }: CountdownTickerProps) {
  const { formatMessage } = useLocalize();
  const [left, setLeft] = useState(until);
  const [given, setGiven] = useState(until);
  if (given !== until) {
    setGiven(until);
    setLeft(until);
  }

  const isRunning = left > 0;
  useEffect(() => {
    if (!isRunning) return;
    const timer = setInterval(() => setLeft((seconds) => seconds - 1), 1000);
    return () => clearInterval(timer);
  }, [isRunning]);

  return (
    <Text type={Text.types.CaptionSmall} style={textStyle}>
      {formatMessage(
        { id: 'countdown.ticker' },
        {
          hours: twoDigits(Math.floor(left / 3600)),
          minutes: `:${twoDigits(Math.floor((left % 3600) / 60))}`,
          seconds: `:${twoDigits(left % 60)}`,
        },
      )}
    </Text>
  );
}
