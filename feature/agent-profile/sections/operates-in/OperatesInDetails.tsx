import { useAtomValue } from 'jotai';
import { hasRegions } from '../../areas/regions';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { operatesInDetailsAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { useProfileTracker } from '../../useProfileTracker';
import { AreaList } from './AreaList';
import { LevelCode } from './LevelCode';
import { normalizeHdbEstates, normalizeRegions } from './normalizeAreas';

/** Where the agent works. */
export function OperatesInDetails() {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const track = useProfileTracker();
  const { regions, hdbEstates } = useAtomValue(operatesInDetailsAtom);
  if (!hasRegions) return null;

  const edit = (levelCode: LevelCode, label: string) => () => {
    track(label);
    navigation.navigate(Screen.EditOperatesIn, { levelCode });
  };
  return (
    <PageSection title={translate('operates_in')} testID="operates-in-details">
      <AreaList
        title={translate('operates_in_regions')}
        items={normalizeRegions(regions)}
        onEdit={edit(LevelCode.Regions, 'click_update_operates_in_regions')}
        testID="operates-in-regions"
      />
      <AreaList
        title={translate('operates_in_hdb_estates')}
        items={normalizeHdbEstates(hdbEstates)}
        onEdit={edit(LevelCode.HdbEstates, 'click_update_operates_in_hdb')}
        testID="operates-in-hdb-estates"
      />
    </PageSection>
  );
}
