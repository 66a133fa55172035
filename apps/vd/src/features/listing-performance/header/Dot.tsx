import { Text } from '@tessel/text';

/** Parts two facts within a line of the design system's text. */
export const Dot = () => (
  <Text typography="body/xs" color="text/neutral/primary" style={{ flexShrink: 0 }}>
    {' • '}
  </Text>
);
