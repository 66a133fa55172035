import { t } from '@core/i18n';
import { atom } from 'jotai';
import { Screen } from '../../core/Screen';
import { buildDescriptionErrorMessage } from '../../fields/description/descriptionErrors';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { descriptionErrorBrandsAtom } from './descriptionErrorBrandsAtom';
import { listingCreationAlertAtom } from './listingCreationAlertAtom';
import type { Step } from './stepsAtom';

const translate = (key: string, values?: Record<string, unknown>) =>
  t(key, { ...values, ns: ListingCreationTranslation.namespace });

/** Tells the agent which step has to be completed first. */
export const showStepAlertAtom = atom(null, (get, set, { screen, title }: Step) => {
  const description =
    screen === Screen.Description
      ? buildDescriptionErrorMessage(translate, get(descriptionErrorBrandsAtom))
      : translate('missing_required_fields_description', { step: translate(title) });
  set(listingCreationAlertAtom, { isVisible: true, description, step: screen });
});
