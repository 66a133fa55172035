import { useTessel } from '@tessel/theme';
import { Label, type LabelColor, type LabelKind } from '@vd/kit/label';
import { useLocalize } from '@vd/shell/locale';
import { Pressable, StyleSheet, View } from 'react-native';

const kinds: LabelKind[] = ['primary', 'secondary'];
const colors: LabelColor[] = ['red', 'orange', 'green', 'grey'];

interface Props {
  /** The name of the label, of which each colour shows the first letter. */
  text: string;
  type: LabelKind;
  bg: LabelColor;
  onChange: (look: { type: LabelKind; bg: LabelColor }) => void;
}

/** The colours to choose from, each strong and light. */
export function LabelColors({ text, type, bg, onChange }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return kinds.map((kind) => (
    <View key={kind} role="radiogroup" style={[styles.row, { gap: spacing('x4') }]}>
      {colors.map((color) => {
        const isSelected = kind === type && color === bg;
        return (
          <Pressable
            key={color}
            role="radio"
            aria-checked={isSelected}
            aria-label={formatMessage({ id: `lead.labels.color.${color}.${kind}` })}
            onPress={() => onChange({ type: kind, bg: color })}
            style={styles.color}
          >
            <Label isRounded text={text || ' '} type={kind} bg={color} isSelected={isSelected} />
          </Pressable>
        );
      })}
    </View>
  ));
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  color: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' },
});
