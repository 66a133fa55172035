import { succeededOr } from '@core/result';
import { atom } from 'jotai';
import { referencesOf } from '../../../draft/state';

const priceTypesResultAtom = referencesOf('priceTypes');

export const priceTypeAtom = atom((get) =>
  succeededOr(get(priceTypesResultAtom), []).map(({ code, description }) => ({
    code,
    description,
  })),
);
