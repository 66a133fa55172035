import { type PropsWithChildren, useEffect, useRef } from 'react';
import { useGateway } from './gatewayContext';

interface Props extends PropsWithChildren {
  /** The name of a destination. */
  into: string;
}

/** Draws its children at a destination, not where it stands. */
export function Gateway({ into, children }: Props) {
  const gateway = useGateway();
  const id = useRef('');

  useEffect(() => {
    id.current = gateway.register(into);
    return () => gateway.unregister(into, id.current);
  }, [gateway, into]);

  useEffect(() => {
    gateway.addChild(into, id.current, children);
  }, [gateway, into, children]);

  return null;
}
