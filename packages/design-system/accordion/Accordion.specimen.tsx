/*
 * Shows sections in a group that keeps one open, in a group that allows several, and as boxes on
 * their own. `question` builds the sections that differ only in title and props. Within a group
 * the open items decide what is expanded; outside one, each section goes by its `expanded` prop.
 */
import { Badge } from '@tessel/badge';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Accordion, type AccordionProps } from './Accordion';
import { AccordionGroup } from './AccordionGroup';

const answer =
  'A listing stays on the portal for 90 days. Renew it from its page, or let it renew itself.';
const bedrooms = { title: 'Bedrooms', chosen: '2 or 3', choices: 'Any, 1, 2, 3, 4, 5 and more' };

/** Written out, not a component: a group opens only what is directly in it. */
const question = (title: string, accordion?: AccordionProps) => (
  <Accordion hasDivider {...accordion}>
    <Accordion.Header>
      <Accordion.Header.Title>{title}</Accordion.Header.Title>
    </Accordion.Header>
    <Accordion.Panel>
      <Accordion.Panel.Body>{answer}</Accordion.Panel.Body>
    </Accordion.Panel>
  </Accordion>
);

/**
 * Only the second section has a value, so it can be opened by that name wherever it stands in the
 * group.
 */
export const OneAtATime = () => (
  <AccordionGroup defaultOpenItems={['renew']}>
    {question('How long does a listing stay online?')}
    {question('How do I renew it?', { value: 'renew' })}
    {question('What does a boost cost, and where do I see how often it was shown?')}
  </AccordionGroup>
);

/**
 * Sections without a value are known by their position, counted from 0, so the two names stand for
 * Bold and Disabled.
 */
export const Several = () => (
  <AccordionGroup behavior="multiple" defaultOpenItems={['accordion-0', 'accordion-1']}>
    {question('Bold', { bold: true })}
    {question('Disabled', { disabled: true })}
  </AccordionGroup>
);

export const Box = () => {
  // No group holds the state here, so the header's press has to flip it.
  const [expanded, setExpanded] = useState(false);
  return (
    <View style={styles.column}>
      <Accordion variant="box-accordion" expanded={expanded}>
        <Accordion.Header onPress={() => setExpanded(!expanded)} style={styles.spread}>
          <Accordion.Header.Title>{bedrooms.title}</Accordion.Header.Title>
          <Badge>
            <Badge.Text>{bedrooms.chosen}</Badge.Text>
          </Badge>
        </Accordion.Header>
        <Accordion.Panel>
          <Accordion.Panel.Body>{bedrooms.choices}</Accordion.Panel.Body>
        </Accordion.Panel>
      </Accordion>
      {question('Open', { variant: 'box-accordion', expanded: true })}
    </View>
  );
};

const styles = StyleSheet.create({
  column: { gap: 12 },
  spread: { justifyContent: 'space-between' },
});
