import { Accordion } from '@tessel/accordion';
import { Divider } from '@tessel/divider';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { FilterNewBadge } from '@vd/kit/FilterNewBadge';
import { injectViewId } from '@vd/kit/injectViewId';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet, View } from 'react-native';

interface Props extends PropsWithChildren {
  title: string;
  /** What is chosen, in a few words. */
  summary: string;
  /** Whether it is open from the start. */
  isExpand?: boolean;
  showNewLabel?: boolean;
}

/** A field that opens below its title. */
export function ExpandableField({
  title,
  summary,
  isExpand = false,
  showNewLabel,
  children,
}: Props) {
  const [isExpanded, setExpanded] = useState(isExpand);
  const { spacing } = useTessel();
  return (
    <View>
      {/* As wide as the form, so that its text and its arrow are in line with the other fields. */}
      <Accordion
        bold
        expanded={isExpanded}
        style={{ marginHorizontal: -spacing('x4') }}
        {...injectViewId(`accordion-${title}`)}
      >
        <Accordion.Header onPress={() => setExpanded(!isExpanded)} style={{ gap: spacing('x2') }}>
          <Accordion.Header.Title numberOfLines={1}>{title}</Accordion.Header.Title>
          {showNewLabel && <FilterNewBadge />}
          <Text typography="body/xs" numberOfLines={1} style={styles.summary}>
            {summary}
          </Text>
        </Accordion.Header>
        <Accordion.Panel>{children}</Accordion.Panel>
      </Accordion>
      <Divider style={{ marginTop: isExpanded ? 0 : spacing('x2') }} />
    </View>
  );
}

const styles = StyleSheet.create({
  summary: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
});
