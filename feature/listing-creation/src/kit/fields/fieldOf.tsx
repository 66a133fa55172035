import type { FieldName } from '@core/local-database';
import { type Atom, useAtomValue } from 'jotai';
import type { ComponentType } from 'react';
import { fieldVisibiltyFamily } from '../../draft/state';

interface FieldProps {
  field: FieldName;
  input: readonly [action: unknown, result: Atom<unknown>];
}

/**
 * A field with its control, which shows while the field applies to the listing. Until then the field
 * still stores what others set: its result is read all the time.
 */
export const fieldOf = <Props extends FieldProps>(Control: ComponentType<Props>, props: Props) =>
  function Field() {
    useAtomValue(props.input[1]);
    return useAtomValue(fieldVisibiltyFamily(props.field)) ? <Control {...props} /> : null;
  };
