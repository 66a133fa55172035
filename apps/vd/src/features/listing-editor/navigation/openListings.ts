import { LIST, MAIN } from '@vd/base/navigation/routes';
import { openOverTabs } from './openOverTabs';

export const openListings = () => openOverTabs(MAIN, { screen: LIST });
