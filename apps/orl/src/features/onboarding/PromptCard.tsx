/*
 * Stacks a picture on a tinted band, a heading, a description and the caller's buttons. It has no
 * state and no wording of its own: the texts arrive already translated, and presses are handled by
 * the children.
 */
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import { Tones } from '@orl/base/theme/Tones';
import type { IconName } from '@orl/kit/icon/glyphs';
import { Icon } from '@orl/kit/icon/Icon';
import { Text } from '@orl/kit/Text';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  picture: IconName;
  title: string;
  description: string;
  /** The buttons. */
  children: ReactNode;
}

export const PromptCard = ({ picture, title, description, children }: Props) => (
  <View style={styles.column}>
    <View style={styles.band}>
      <Icon iconName={picture} style={styles.picture} />
    </View>
    <Text role="heading" style={styles.title}>
      {title}
    </Text>
    <Text style={styles.description}>{description}</Text>
    {children}
  </View>
);

/**
 * The gap of the column also parts the children, so two buttons passed side by side in the code
 * stand 16 apart, one below the other. The fonts are spread first, so that the colour and line
 * height after them win.
 */
const styles = StyleSheet.create({
  column: { gap: 16 },
  band: { alignItems: 'center', padding: 32, borderRadius: 8, backgroundColor: Colors.selectedBG },
  picture: { fontSize: 72, color: Colors.primaryBrandingColor },
  title: { ...Fonts.weight700_20, color: Tones.ink, textAlign: 'center' },
  description: { ...Fonts.weight300_16, color: Tones.ink, lineHeight: 24, textAlign: 'center' },
});
