import { enlarged } from './enlarged';
import { IconPerson } from './IconPerson';

export const LeadStatusNormal = enlarged(IconPerson);
