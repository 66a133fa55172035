import { drawing } from '../drawing';
import { ribbonTail } from './ribbonTail';

export const RibbonLeft = drawing({ width: 32, height: 32, fill: 'none' }, ribbonTail);
