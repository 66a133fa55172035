import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import type { IconName } from '@vd/shell/constants/Icons';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useCardStyles } from '../styles';

export interface PerformanceInfoRowProps {
  icon: IconName;
  title: string;
  /** A text, or an element in its place. */
  value: ReactNode;
}

/** One figure of how a listing does. */
export function PerformanceInfoRow({ icon, title, value }: PerformanceInfoRowProps) {
  const { listingCardExpandedNew: styles } = useCardStyles();
  return (
    <View style={styles.performanceRow}>
      <IconDeskora name={icon} style={styles.performanceIcon} />
      <Text type={Text.types.BodyRegular2} style={styles.performanceTitle}>
        {title}
      </Text>
      {typeof value === 'string' ? <Text type={Text.types.BodyBold2}>{value}</Text> : value}
    </View>
  );
}
