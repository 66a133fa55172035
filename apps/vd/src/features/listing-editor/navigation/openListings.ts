import { LIST, MAIN } from '@vd/shell/constants/routes';
import { openOverTabs } from './openOverTabs';

export const openListings = () => openOverTabs(MAIN, { screen: LIST });
