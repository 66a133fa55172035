import { useCountdown } from '@vd/base/hooks/useCountdown';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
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
  const { left, restart } = useCountdown(until);
  const [given, setGiven] = useState(until);
  if (given !== until) {
    setGiven(until);
    restart();
  }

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
