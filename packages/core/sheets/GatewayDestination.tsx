import { observer } from 'mobx-react-lite';
import { type ComponentType, Fragment, type PropsWithChildren, useEffect, useId } from 'react';
import { useGateway } from './gatewayContext';

interface Props {
  name: string;
  /** Stands around what is drawn. */
  component: ComponentType<PropsWithChildren>;
}

/** Draws whatever is sent to its name. */
export const GatewayDestination = observer(({ name, component: Container }: Props) => {
  const gateway = useGateway();
  const id = useId();

  useEffect(() => {
    gateway.addContainer(name, id);
    return () => gateway.removeContainer(name, id);
  }, [gateway, name, id]);

  return (
    <Container>
      {gateway.childrenFor(name, id).map(([key, content]) => (
        <Fragment key={key}>{content}</Fragment>
      ))}
    </Container>
  );
});
