import { useScreenEnd } from '@core/navigation';
import { Divider } from '@tessel/divider';
import { Icon } from '@tessel/icon';
import { ArrowLeftFill, CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@tessel/icons';
import { useLabels } from '@tessel/labels';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useAtom, useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { FlatList, Pressable, StyleSheet, View } from 'react-native';
import { KelpioErrorState } from '../data-state/KelpioErrorState';
import { FullScreenModal } from '../FullScreenModal';
import { toTitleCase } from '../formatting';
import { ModalFooter } from '../ModalFooter';
import { ModalHeader } from '../ModalHeader';
import { RetryChoices } from '../RetryChoices';
import { cityFilterMetadataAtom, draftStateForFilterAtom, stateFilterMetadataAtom } from '../state';
import { useTexts } from '../useTexts';

interface Props {
  visible: boolean;
  onClose: () => void;
  /** Without an area, all of the state is meant. */
  onApply: (state: string, area?: string) => void;
}

/** First a state, then one of its areas or all of them. */
export function StateAreaFilterModal({ visible, onClose, onApply }: Props) {
  const { back } = useLabels();
  const t = useTexts();
  const [state, setState] = useAtom(draftStateForFilterAtom);
  const [area, setArea] = useState<string>();
  const leaveState = () => {
    setState(undefined);
    setArea(undefined);
  };
  useEffect(() => {
    if (visible) return;
    setState(undefined);
    setArea(undefined);
  }, [visible, setState]);
  const goBack = state === undefined ? onClose : leaveState;

  return (
    <FullScreenModal visible={visible} onBack={goBack}>
      <ModalHeader
        title={state === undefined ? t('search.searchByState') : toTitleCase(state)}
        titleTypography="label/l"
        leftIcon={ArrowLeftFill}
        leftIconLabel={back}
        onLeftIconPress={goBack}
      />
      {state === undefined ? (
        <States onSelectState={setState} />
      ) : (
        <Areas area={area} onSelectArea={setArea} onApply={() => onApply(state, area)} />
      )}
    </FullScreenModal>
  );
}

function States({ onSelectState }: { onSelectState: (state: string) => void }) {
  const metadata = useAtomValue(stateFilterMetadataAtom);
  const retry = useSetAtom(stateFilterMetadataAtom);
  if (metadata.status === 'loading') return <Loader />;
  if (metadata.status === 'failure') return <KelpioErrorState onRetry={retry} />;
  return <StateList states={sorted(metadata.data.state)} onSelectState={onSelectState} />;
}

interface AreasProps {
  area?: string;
  onSelectArea: (area?: string) => void;
  onApply: () => void;
}

/** All of the state can be had even when its areas did not load. */
function Areas({ area, onSelectArea, onApply }: AreasProps) {
  const { spacing } = useTessel();
  const t = useTexts();
  const metadata = useAtomValue(cityFilterMetadataAtom);
  if (metadata.status === 'loading') return <Loader />;
  const cities = metadata.status === 'success' ? sorted(metadata.data.city) : [];
  return (
    <>
      <View style={styles.list}>
        <AreaList cities={cities} selectedCity={area} onSelectCity={onSelectArea} />
      </View>
      <View style={{ paddingHorizontal: spacing('x4') }}>
        <RetryChoices query={cityFilterMetadataAtom} />
      </View>
      <ModalFooter
        secondary={{ label: t('search.clear'), onPress: () => onSelectArea(undefined) }}
        primary={{ label: t('search.apply'), onPress: onApply }}
      />
    </>
  );
}

const sorted = (places?: string[] | null) => [...(places ?? [])].sort();

const Loader = () => (
  <View style={styles.loader}>
    <Spinner color="red" />
  </View>
);

const styles = StyleSheet.create({
  list: { flex: 1 },
  loader: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});

interface StateListProps {
  states: string[];
  onSelectState: (state: string) => void;
}

const StateList = ({ states, onSelectState }: StateListProps) => (
  <FlatList
    data={states}
    keyExtractor={(state) => state}
    contentContainerStyle={useScreenEnd()}
    showsVerticalScrollIndicator={false}
    renderItem={({ item }) => (
      <AreaItem label={toTitleCase(item)} onPress={() => onSelectState(item)} />
    )}
  />
);

interface AreaListProps {
  cities: string[];
  /** Nothing stands for all of them. */
  selectedCity?: string;
  onSelectCity: (city?: string) => void;
}

function AreaList({ cities, selectedCity, onSelectCity }: AreaListProps) {
  const t = useTexts();
  return (
    <FlatList
      data={cities}
      extraData={selectedCity}
      keyExtractor={(city) => city}
      showsVerticalScrollIndicator={false}
      ListHeaderComponent={
        <>
          <AreaItem
            label={t('search.allArea')}
            selected={selectedCity === undefined}
            onPress={() => onSelectCity()}
          />
          <Divider />
        </>
      }
      renderItem={({ item }) => (
        <AreaItem
          label={toTitleCase(item)}
          selected={item === selectedCity}
          onPress={() => onSelectCity(item)}
        />
      )}
    />
  );
}

interface AreaItemProps {
  label: string;
  selected?: boolean;
  onPress: () => void;
}

function AreaItem({ label, selected, onPress }: AreaItemProps) {
  const { spacing } = useTessel();
  return (
    <Pressable
      role="button"
      aria-selected={selected}
      onPress={onPress}
      style={[areaItemStyles.row, { gap: spacing('x3'), paddingHorizontal: spacing('x4') }]}
    >
      <Text typography="body/s" style={areaItemStyles.label}>
        {label}
      </Text>
      {selected && (
        <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} color="icon/brand/red" />
      )}
    </Pressable>
  );
}

const areaItemStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 48 },
  label: { flex: 1 },
});
