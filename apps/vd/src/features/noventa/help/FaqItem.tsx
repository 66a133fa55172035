import { Accordion } from '@tessel/accordion';
import { type PropsWithChildren, useState } from 'react';
import { NvsSegmentActions, useNVSSegment } from '../content/useNVSSegment';

interface Props extends PropsWithChildren {
  title: string;
  index: number;
}

/** A question that opens its answer. */
export function FaqItem({ title, index, children }: Props) {
  const [isExpanded, setExpanded] = useState(false);
  const send = useNVSSegment();
  return (
    <Accordion hasDivider expanded={isExpanded}>
      <Accordion.Header
        onPress={() => {
          if (!isExpanded) send(NvsSegmentActions.ReadAnFaq, { index });
          setExpanded(!isExpanded);
        }}
      >
        <Accordion.Header.Title typography="body/m" numberOfLines={5}>
          {title}
        </Accordion.Header.Title>
      </Accordion.Header>
      <Accordion.Panel>{children}</Accordion.Panel>
    </Accordion>
  );
}
