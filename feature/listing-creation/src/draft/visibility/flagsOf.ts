import type { FieldName } from '@core/local-database';
import type { Getter } from 'jotai';
import { fieldVisibiltyFamily } from '../state';

/** Whether each flag's field shows now. */
export const flagsOf = <Flag extends string>(get: Getter, fields: Record<Flag, FieldName>) =>
  Object.fromEntries(
    Object.entries<FieldName>(fields).map(([flag, field]) => [
      flag,
      get(fieldVisibiltyFamily(field)),
    ]),
  ) as Record<Flag, boolean>;
