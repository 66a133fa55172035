import { Spinner } from '@tessel/spinner';
import { useButtonSpinnerColor } from './buttonColors';

export const ButtonSpinner = ({ testID }: { testID: string }) => (
  <Spinner size="small" color={useButtonSpinnerColor()} testID={testID} />
);
