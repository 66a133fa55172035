import { atom } from 'jotai';
import { type AlertData, showAlertAtom } from '../../../kit/alertAtoms';
import { translate } from '../translate';

type Values = Record<string, unknown>;

/** Says by the key of a text that something is done. */
export const showDoneAtom = atom(null, (_get, set, key: string, values?: Values) =>
  set(showAlertAtom, {
    color: 'green',
    description: translate(key, values),
    offsetBottomNav: true,
  }),
);

/** Says by the key of a text that something has failed. */
export const showFailureAtom = atom(
  null,
  (_get, set, key: string, { values, ...changes }: Partial<AlertData> & { values?: Values } = {}) =>
    set(showAlertAtom, {
      color: 'red',
      heading: translate('common_something_went_wrong'),
      description: translate(key, values),
      offsetBottomNav: true,
      ...changes,
    }),
);
