import { Icon } from '@tessel/icon';
import { BubbleMessageAnnotationExclamationMarkAlertTooltipOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { ReactNode } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';

interface Props {
  question: string;
  link: string;
  onPress: () => void;
  /** Stands at the end of the line. */
  children?: ReactNode;
}

/** A question with the link that answers it. Only the link takes presses. */
export function SearchStrip({ question, link, onPress, children }: Props) {
  const { spacing } = useTessel();
  return (
    <View style={[styles.strip, { gap: spacing('x2') }]}>
      <View style={styles.passive}>
        <Icon icon={BubbleMessageAnnotationExclamationMarkAlertTooltipOutline} />
      </View>
      <Text typography="body/s" style={styles.passive}>
        {question}
      </Text>
      <Pressable accessibilityRole="link" onPress={onPress} style={styles.link}>
        <Text typography="body/s" underline numberOfLines={1}>
          {link}
        </Text>
      </Pressable>
      {children && <View style={[styles.passive, styles.end]}>{children}</View>}
    </View>
  );
}

const styles = StyleSheet.create({
  strip: { flexDirection: 'row', alignItems: 'center', pointerEvents: 'box-none' },
  passive: { pointerEvents: 'none' },
  link: { flexShrink: 1, minHeight: 44, justifyContent: 'center' },
  end: { marginStart: 'auto' },
});
