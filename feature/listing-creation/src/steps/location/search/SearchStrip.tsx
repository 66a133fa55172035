import { Icon } from '@tessel/icon';
import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  question: string;
  link: string;
  onPress: () => void;
  /** Stands at the end of the line. */
  children?: ReactNode;
}

/** A question with the link that answers it. */
export function SearchStrip({ question, link, onPress, children }: Props) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.strip, { gap: spacing('x2') }]}>
      <Icon icon={BubbleMessageAnnotationExclamationMarkAlertTooltipOutline} />
      <Text typography="body/s" numberOfLines={1} ellipsizeMode="tail" style={styles.text}>
        {`${question} `}
        <Text typography="body/s" underline accessibilityRole="link" onPress={onPress}>
          {link}
        </Text>
      </Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
