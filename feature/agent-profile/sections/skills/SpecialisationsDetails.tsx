/*
 * Shows the services on the profile, with the way to the screen that edits them.
 */
import { useAtomValue } from 'jotai';
import { Screen } from '../../Screen';
import { specialisationDetailsAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { ChosenEntries } from './ChosenEntries';

/** The services that the agent offers. */
export function SpecialisationsDetails() {
  const translate = useAgentsTranslation();
  // A service is called by its description, which has to become the name: ChosenEntries leaves out
  // entries without one. If services are missing, the empty text shows.
  const { services } = useAtomValue(specialisationDetailsAtom);
  return (
    <ChosenEntries
      title={translate('specialisations')}
      entries={(services ?? []).map(({ code, description }) => ({ code, name: description }))}
      emptyText={translate('specialisations_empty')}
      editor={Screen.EditSpecialisationsDetails}
      testID="specialisations-details"
    />
  );
}
