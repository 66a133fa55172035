import type { ValueOf } from '@vd/base/constants/ValueOf';

export const InsightType = { Unit: 'unit', Project: 'project' } as const;
export type InsightType = ValueOf<typeof InsightType>;
