/*
 * Joins the en and th texts under the namespace 'LCA'.
 */
import { translationOf } from '@core/i18n';
import { en } from './texts/lca/en';
import { th } from './texts/lca/th';

export const LCATranslation = translationOf('LCA', en, th);
