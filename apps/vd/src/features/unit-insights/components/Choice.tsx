import { Segment } from '@tessel/segment';

interface ChoiceProps<Key extends string> {
  /** What can be chosen, with its words. */
  options: Record<Key, string>;
  chosen: Key;
  onChoose: (key: Key) => void;
}

/** One of a few views of the same thing. */
export function Choice<Key extends string>({ options, chosen, onChoose }: ChoiceProps<Key>) {
  const keys = Object.keys(options) as Key[];
  return (
    <Segment
      activeKey={chosen}
      items={keys.map((eventKey) => ({ eventKey, label: options[eventKey] }))}
      onSelect={(pressed) => {
        const key = keys.find((one) => one === pressed);
        if (key) onChoose(key);
      }}
    />
  );
}
