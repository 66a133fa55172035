import type { ComponentType, PropsWithChildren } from 'react';

interface Props extends PropsWithChildren {
  /** Outermost first. */
  in: readonly ComponentType<PropsWithChildren>[];
}

/** Puts the children into providers that need nothing but them. */
export function Nested({ in: [Outermost, ...inner], children }: Props) {
  if (!Outermost) return children;
  return (
    <Outermost>
      <Nested in={inner}>{children}</Nested>
    </Outermost>
  );
}
