import { type PropsWithChildren, useEffect, useRef } from 'react';
import { useGateway } from './gatewayContext';

interface Props extends PropsWithChildren {
  /** The name of a destination. */
  into: string;
  /** Off: screen readers and keyboards still get to what lies beneath. */
  isModal?: boolean;
}

/** Draws its children at a destination, not where it stands. */
export function Gateway({ into, isModal, children }: Props) {
  const gateway = useGateway();
  const id = useRef('');

  useEffect(() => {
    id.current = gateway.register(into);
    return () => gateway.unregister(into, id.current);
  }, [gateway, into]);

  useEffect(() => {
    gateway.addChild(into, id.current, children, isModal);
  }, [gateway, into, children, isModal]);

  return null;
}
