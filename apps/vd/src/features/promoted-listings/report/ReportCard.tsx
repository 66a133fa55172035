import { themedStyles } from '@vd/base/theme/themedStyles';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

export function ReportCard({ children }: PropsWithChildren) {
  return <View style={useStyles().card}>{children}</View>;
}

interface FactProps {
  label: string;
  /** Texts are set in bold. */
  value: ReactNode;
}

/** A figure or a choice, with its name. */
export function ReportFact({ label, value }: FactProps) {
  const styles = useStyles();
  return (
    <View style={styles.fact}>
      <Text type={Text.types.SectionLabel} style={styles.label}>
        {label}
      </Text>
      {typeof value === 'string' ? (
        <Text type={Text.types.BodyBold2} style={styles.value}>
          {value}
        </Text>
      ) : (
        value
      )}
    </View>
  );
}

const useStyles = themedStyles(({ card, spread }) => ({
  card: { ...card, gap: 12 },
  fact: { ...spread, gap: 16 },
  label: { flexShrink: 0 },
  value: { flexShrink: 1, textAlign: 'right' as const },
}));
