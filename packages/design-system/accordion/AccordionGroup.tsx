/*
 * Holds the list of open accordions and hands each child element its `expanded` flag. A press on a
 * header inside a child calls `toggle`, which works out the next list, stores it and reports it
 * through `onChange`. `defaultOpenItems` is read for the first render only.
 */
import { Children, cloneElement, isValidElement, type ReactNode, useState } from 'react';
import { View, type ViewProps } from 'react-native';
import type { AccordionProps } from './Accordion';
import { AccordionHeader } from './AccordionHeader';

export type AccordionGroupProps = ViewProps & {
  /** Whether opening one closes the others. */
  behavior?: 'single' | 'multiple';
  /** The values of those open at first. */
  defaultOpenItems?: string[];
  onChange?: (openItems: string[]) => void;
};

/**
 * Compares by `displayName`, so renaming the header on one side breaks the toggling. The function
 * check comes first because `in` throws on a string type.
 */
const isHeader = (type: unknown) =>
  typeof type === 'function' &&
  'displayName' in type &&
  type.displayName === AccordionHeader.displayName;

/** Only a header that stands directly in its accordion opens and closes it. */
const withToggle = (children: ReactNode, toggle: () => void) =>
  Children.map(children, (child) =>
    isValidElement<{ onPress: () => void }>(child) && isHeader(child.type)
      ? cloneElement(child, { onPress: toggle })
      : child,
  );

/** Accordions that open and close by themselves. */
export function AccordionGroup({
  behavior = 'single',
  defaultOpenItems = [],
  onChange,
  children,
  ...view
}: AccordionGroupProps) {
  const [openItems, setOpenItems] = useState(defaultOpenItems);

  // With 'a' and 'b' open in multiple mode, 'a' gives ['b'] and 'c' gives ['a', 'b', 'c']; in
  // single mode a closed 'c' gives just ['c'].
  const toggle = (value: string) => {
    const others = behavior === 'single' ? [] : openItems.filter((item) => item !== value);
    const next = openItems.includes(value) ? others : [...others, value];
    setOpenItems(next);
    onChange?.(next);
  };

  return (
    <View {...view}>
      {Children.toArray(children).map((child, index) => {
        if (!isValidElement<AccordionProps>(child)) return child;
        // `toArray` drops null and false children before counting, so an unnamed accordion's value
        // depends on which siblings are rendered.
        const value = child.props.value ?? `accordion-${index}`;
        return cloneElement(child, {
          key: value,
          value,
          expanded: openItems.includes(value),
          children: withToggle(child.props.children, () => toggle(value)),
        });
      })}
    </View>
  );
}
AccordionGroup.displayName = 'AccordionGroup';
