import type { AgentProfileEntity } from '@core/local-database';
import { Button } from '@tessel/button';
import { PinLocationOutline } from '@tessel/icons';
import { Text } from '@tessel/text';
import { oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { hasRegions, regionsByCode } from '../../areas/regions';
import { EditButton } from '../../kit/edit-screen/EditButton';
import { type IconLabelItem, IconLabelList } from '../../kit/multi-select/IconLabelList';
import { PageSection } from '../../kit/PageSection';
import { Screen } from '../../Screen';
import { operatesInDetailsAtom } from '../../state/profileAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { useProfileTracker } from '../../useProfileTracker';
import { LevelCode } from './LevelCode';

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

interface AreaListProps {
  title: string;
  items: IconLabelItem[];
  onEdit: () => void;
  testID: string;
}

/** More areas than these show when the agent asks for them. */
const shownAtFirst = 3;

const stylesOf = oncePerTheme(({ spacing }) =>
  StyleSheet.create({
    list: { gap: spacing('x3') },
    header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
    start: { alignSelf: 'flex-start' },
  }),
);

function AreaList({ title, items, onEdit, testID }: AreaListProps) {
  const styles = stylesOf(useTessel());
  const translate = useAgentsTranslation();
  const [isExpanded, setExpanded] = useState(false);
  const hidden = isExpanded ? 0 : items.length - shownAtFirst;
  const shown = hidden > 0 ? items.slice(0, shownAtFirst) : items;
  const isEmpty = items.length === 0;

  return (
    <View style={styles.list}>
      <View style={styles.header}>
        <Text typography="label/s">{title}</Text>
        <EditButton
          isEmpty={isEmpty}
          accessibilityLabel={`${translate(isEmpty ? 'add' : 'edit')}: ${title}`}
          onPress={onEdit}
          testID={`${testID}-edit-button`}
        />
      </View>
      {!isEmpty && <IconLabelList items={shown} />}
      {hidden > 0 && (
        <Button type="secondary" small style={styles.start} onPress={() => setExpanded(true)}>
          <Button.Text>{translate('view_n_more', { n: hidden })}</Button.Text>
        </Button>
      )}
    </View>
  );
}

type Areas = NonNullable<AgentProfileEntity['operatesIn']>;

/** An area that is not known by now is left out. */
const itemsOf = (names: (string | undefined)[]) =>
  names.flatMap((label): IconLabelItem[] => (label ? [{ label, icon: PinLocationOutline }] : []));

const normalizeRegions = (regions: Areas['regions']) =>
  itemsOf((regions ?? []).map(({ code }) => regionsByCode[code]?.name));

const normalizeHdbEstates = (hdbEstates: Areas['hdbEstates']) =>
  itemsOf((hdbEstates ?? []).map(({ name }) => name));
