import { NotBuiltScreen } from '@vd/shell/navigation/NotBuiltScreen';
import { SlideFromBottom } from '@vd/shell/navigation/SlideFromBottom';

export const AccountManagerSheet = () => (
  <SlideFromBottom>
    <NotBuiltScreen />
  </SlideFromBottom>
);
