import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect } from 'react';
import { Screen } from '../../base/Screen';
import { nextActionAtom, nextActionResultAtom } from '../../draft/checks/locationChecks';
import { StepFrame } from '../../kit/frame/StepFrame';
import * as fields from './components';
import { PropertyAlternateName } from './components/PropertyAlternateName';
import { MapContainer } from './map/MapContainer';
import { StateGroupNotice } from './StateGroupNotice';
import { clearLocationActionAtom } from './state/chooseLocation';
import { locationEventTrackingAtom } from './state/locationEventTrackingAtom';
import {
  setStateActionAtom,
  shouldAutoClearNkvKvDraftStateAtom,
  shouldAutoClearNkvKvDraftVerifiedLocationAtom,
} from './state/places';

const parts = { ...fields, PropertyAlternateName, MapContainer };
type Part = keyof typeof parts;

const views: readonly Part[] = [
  'LocationSearch',
  'PropertyAlternateName',
  'PropertyType',
  'PropertySubType',
  'PropertyUnitType',
  'State',
  'City',
  'Township',
  'District',
  'HDBEstate',
  'Area',
  'Street',
  'PostalCode',
  'GoogleMapPlusCode',
  'MapContainer',
  'MaskLocation',
  'Tenure',
  'LeaseYearRemaining',
  'TitleType',
  'LandTitleType',
  'BumiLot',
  'CompletionYear',
  'DeveloperName',
  'Direction',
  'PropertyFacilities',
];

function renderViewItem({ item }: { item: Part }) {
  const View = parts[item];
  return <View />;
}

/** The step that says where the property lies, and what it is. */
export function Location() {
  useStateGroup();
  return (
    <>
      <StepFrame
        screen={Screen.Location}
        views={views}
        renderViewItem={renderViewItem}
        next={[nextActionAtom, nextActionResultAtom]}
        back={Screen.ListingType}
        to={Screen.Details}
        eventAtom={locationEventTrackingAtom}
      />
      <StateGroupNotice />
    </>
  );
}

/** A draft forgets a place that lies outside the agent's group of states. */
function useStateGroup() {
  const isStateOutside = useAtomValue(shouldAutoClearNkvKvDraftStateAtom);
  const isProjectOutside = useAtomValue(shouldAutoClearNkvKvDraftVerifiedLocationAtom);
  const setState = useSetAtom(setStateActionAtom);
  const clearLocation = useSetAtom(clearLocationActionAtom);

  useEffect(() => {
    if (isStateOutside) setState('');
  }, [isStateOutside, setState]);
  useEffect(() => {
    if (isProjectOutside) clearLocation();
  }, [isProjectOutside, clearLocation]);
}
