import { HeaderClose } from '../components';
import { UnitInsightHeader } from '../search/UnitInsightHeader';

export const GraphHeader = () => <UnitInsightHeader iconButton={<HeaderClose />} />;
