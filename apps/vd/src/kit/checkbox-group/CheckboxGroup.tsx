import { useMemo } from 'react';
import { CheckboxGroupItem } from './CheckboxGroupItem';

export interface CheckboxGroupProps {
  id?: string;
  options: readonly { code: string; description: string }[];
  selectedCodes: readonly string[];
  onItemPress: (code: string) => void;
}

/** Options of which any number may be ticked. */
export function CheckboxGroup({ id, options, selectedCodes, onItemPress }: CheckboxGroupProps) {
  // The same handlers at every press, so that only the row draws again that changes.
  const handlers = useMemo(
    () =>
      options.map(
        ({ code }) =>
          () =>
            onItemPress(code),
      ),
    [options, onItemPress],
  );
  return options.map(({ code, description }, index) => (
    <CheckboxGroupItem
      key={code}
      id={id && `${id}-${code}`}
      label={description}
      isSelected={selectedCodes.includes(code)}
      onPress={handlers[index]}
    />
  ));
}
