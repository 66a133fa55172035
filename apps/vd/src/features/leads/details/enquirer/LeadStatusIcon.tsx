import { LeadStatusHot } from '@vd/artwork/leads/LeadStatusHot';
import { LeadStatusNewbie } from '@vd/artwork/leads/LeadStatusNewbie';
import { LeadStatusNormal } from '@vd/artwork/leads/LeadStatusNormal';
import { LeadStatusOld } from '@vd/artwork/leads/LeadStatusOld';
import { LeadStatusWarm } from '@vd/artwork/leads/LeadStatusWarm';
import type { LeadQuality } from '../../model';

const icons: Partial<Record<LeadQuality, typeof LeadStatusHot>> = {
  HOT: LeadStatusHot,
  WARM: LeadStatusWarm,
  NEW: LeadStatusNewbie,
  OLD: LeadStatusOld,
};

/** How promising the service holds a lead to be. */
export function LeadStatusIcon({ leadQuality }: { leadQuality?: LeadQuality }) {
  const StatusIcon = (leadQuality && icons[leadQuality]) ?? LeadStatusNormal;
  return <StatusIcon />;
}
