/*
 * The search header with HeaderClose as its icon button.
 */
import { HeaderClose } from '../components/HeaderClose';
import { UnitInsightHeader } from '../search/UnitInsightHeader';

export const GraphHeader = () => <UnitInsightHeader iconButton={<HeaderClose />} />;
