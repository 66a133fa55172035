import { Divider } from '@tessel/divider';
import { useTessel } from '@tessel/theme';

export const Separator = () => <Divider style={{ marginVertical: useTessel().spacing('x6') }} />;
