import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import type { PropsWithChildren } from 'react';

/** A part of the page below its title. */
export function Section({ title, children }: PropsWithChildren<{ title: string }>) {
  const { spacing } = useTessel();
  return (
    <Surface style={{ marginTop: spacing('x8') }}>
      <Text
        typography="label/l"
        role="heading"
        style={{ marginBottom: spacing('x3'), marginHorizontal: spacing('x4') }}
      >
        {title}
      </Text>
      {children}
    </Surface>
  );
}
