import { observer } from 'mobx-react-lite';
import { type ComponentType, Fragment, type PropsWithChildren, useEffect, useId } from 'react';
import { Covered } from './Covered';
import { useGateway } from './gatewayContext';

interface Props extends PropsWithChildren {
  name: string;
  /** Stands around what is drawn. */
  component: ComponentType<PropsWithChildren>;
}

/** Draws whatever is sent to its name, over its children. */
export const GatewayDestination = observer(({ name, component: Container, children }: Props) => {
  const gateway = useGateway();
  const id = useId();

  useEffect(() => {
    gateway.addContainer(name, id);
    return () => gateway.removeContainer(name, id);
  }, [gateway, name, id]);

  const sent = gateway.childrenFor(name, id);
  const layer = sent.length > 0 && (
    <Container>
      {sent.map(([key, { content }]) => (
        <Fragment key={key}>{content}</Fragment>
      ))}
    </Container>
  );
  return (
    <Covered
      layer={layer}
      layerKey={sent[0]?.[0]}
      isModal={sent.some(([, { isModal }]) => isModal)}
    >
      {children}
    </Covered>
  );
});
