/*
 * Shows a title and a short summary in one row, and opens or closes the panel with the children
 * when the row is pressed. It holds the open state itself, and the caller is not told of a change.
 * The title is also part of the test id, so fields on one page need different titles to be told
 * apart.
 */
import { Accordion } from '@tessel/accordion';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { type PropsWithChildren, useState } from 'react';
import { StyleSheet } from 'react-native';
import { FilterNewBadge } from './FilterNewBadge';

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
  // The prop is read on the first render alone; changing it later neither opens nor closes the
  // field.
  const [isExpanded, setExpanded] = useState(isExpand);
  const { spacing } = useTessel();
  return (
    <Accordion bold hasDivider expanded={isExpanded} {...injectViewId(`accordion-${title}`)}>
      <Accordion.Header
        onPress={() => setExpanded(!isExpanded)}
        style={[styles.header, { gap: spacing('x2') }]}
      >
        <Accordion.Header.Title numberOfLines={1}>{title}</Accordion.Header.Title>
        {showNewLabel && <FilterNewBadge />}
        <Text typography="body/xs" numberOfLines={1} style={styles.summary}>
          {summary}
        </Text>
      </Accordion.Header>
      <Accordion.Panel style={styles.panel}>{children}</Accordion.Panel>
    </Accordion>
  );
}

const styles = StyleSheet.create({
  header: { marginLeft: -16 },
  summary: { flexGrow: 1, flexShrink: 1, textAlign: 'right' },
  panel: { paddingHorizontal: 0 },
});
