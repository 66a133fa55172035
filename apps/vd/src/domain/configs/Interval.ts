import type { ValueOf } from '@vd/base/constants/ValueOf';

/** How often the remote configuration is fetched: as in production, or as typed on the developer screen. */
export const Interval = { Production: 'Production', Custom: 'Custom' } as const;
export type Interval = ValueOf<typeof Interval>;
