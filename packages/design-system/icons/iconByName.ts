import * as icons from './icons';
import type { TesselIcon } from './TesselIcon';

const byName = new Map<string, TesselIcon>(Object.entries(icons));

/** The icon that a name from outside means, if any. */
export const iconByName = (name: string) => byName.get(name);
