import { initializeI18n, registerNamespace } from '@core/i18n';
import { act, render, waitFor } from '@testing-library/react-native';
import { Provider } from 'jotai';
import type { ReactNode } from 'react';
import { listingAtom } from '../../../draft/listingAtoms';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import type { openWizard } from './openWizard';

/** Draws a part of a step with its texts, once the draft has loaded. */
export async function showInWizard(
  { store }: Awaited<ReturnType<typeof openWizard>>,
  part: ReactNode,
) {
  const texts = new ListingCreationTranslation();
  await initializeI18n('en-SG');
  await registerNamespace(texts.namespace(), texts.resource());
  store.sub(listingAtom, () => {});
  await waitFor(() => expect(store.get(listingAtom)).toBeDefined());
  render(<Provider store={store}>{part}</Provider>);
  await act(async () => {});
}
