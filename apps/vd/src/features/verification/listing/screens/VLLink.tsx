import { Button } from '@tessel/button';
import { injectViewId } from '@vd/kit/injectViewId';

interface Props {
  id: string;
  label: string;
  onPress: () => void;
}

/** Leads to more about the text around it. */
export const VLLink = ({ id, label, onPress }: Props) => (
  <Button
    {...injectViewId(id)}
    type="link"
    onPress={onPress}
    style={{ alignSelf: 'flex-start', paddingHorizontal: 0 }}
  >
    <Button.Text>{label}</Button.Text>
  </Button>
);
