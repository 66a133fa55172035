import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props {
  title?: string;
  sectionIndex: number;
}

/** The name of a section, under a line unless it is the first. */
export const LeadSectionHeader = memo(({ title = '', sectionIndex }: Props) => {
  const { color, spacing } = useTessel();
  return (
    <View style={{ paddingHorizontal: spacing('x4') }}>
      {sectionIndex > 0 && (
        <View style={[styles.separator, { borderColor: color('border/active/secondary') }]} />
      )}
      <Text
        typography="label/s"
        color="text/active/secondary"
        role="heading"
        style={{ paddingVertical: spacing('x2') }}
        {...injectViewId('leads-section-title')}
      >
        {title}
      </Text>
    </View>
  );
});

const styles = StyleSheet.create({ separator: { borderTopWidth: 1, marginTop: 8 } });
