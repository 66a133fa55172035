import { t } from '@core/i18n';
import { atom } from 'jotai';
import { Screen } from '../../base/Screen';
import { buildDescriptionErrorMessage } from '../../draft/description/descriptionErrors';
import { descriptionErrorBrandsAtom } from '../../draft/descriptionErrorBrandsAtom';
import type { ShownStep } from '../../draft/shownStepsAtom';
import { ListingCreationTranslation } from '../../ListingCreationTranslation';
import { listingCreationAlertAtom } from './listingCreationAlertAtom';

const translate = (key: string, values?: Record<string, unknown>) =>
  t(key, { ...values, ns: ListingCreationTranslation.namespace });

/** Tells the agent which step has to be completed first. */
export const showStepAlertAtom = atom(null, (get, set, { screen, title }: ShownStep) => {
  const description =
    screen === Screen.Description
      ? buildDescriptionErrorMessage(translate, get(descriptionErrorBrandsAtom))
      : translate('missing_required_fields_description', { step: translate(title) });
  set(listingCreationAlertAtom, { isVisible: true, description, step: screen });
});
