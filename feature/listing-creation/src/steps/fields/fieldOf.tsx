import type { FieldName } from '@core/local-database';
import { useAtomValue } from 'jotai';
import type { ComponentType } from 'react';
import { fieldVisibiltyFamily } from '../../fields/state';

/** A field with its control, which shows while the field applies to the listing. */
export const fieldOf = <Props extends { field: FieldName }>(
  Control: ComponentType<Props>,
  props: Props,
) =>
  function Field() {
    return useAtomValue(fieldVisibiltyFamily(props.field)) ? <Control {...props} /> : null;
  };
