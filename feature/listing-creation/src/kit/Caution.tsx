import { Alert } from '@tessel/alert';
import { useTessel } from '@tessel/theme';

/** Says between the fields of a step what the agent has to know before going on. */
export const Caution = ({ children }: { children: string }) => (
  <Alert color="orange" style={{ marginBottom: useTessel().spacing('x6') }}>
    <Alert.Icon />
    <Alert.Layout>
      <Alert.Layout.BodyText numberOfLines={0}>{children}</Alert.Layout.BodyText>
    </Alert.Layout>
  </Alert>
);
