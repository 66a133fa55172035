import { useFocusEffect } from '@react-navigation/native';
import { Segment } from '@tessel/segment';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { type ComponentType, useCallback, useState } from 'react';
import { Screen } from '../../base/Screen';
import {
  activeBrandTabAtom,
  descriptionBrandTabAtom,
  shouldRenderBrandTabAtom,
} from '../../draft/description/brandTabs';
import {
  BRAND_LABEL_KEY,
  BRAND_TAB_ICON,
  VIEWS,
  type ViewType,
} from '../../draft/description/constants';
import {
  descriptionEventTrackingAtom,
  nextActionResultAtom,
} from '../../draft/description/descriptionStep';
import { saveListingUIAtom } from '../../draft/listingAtoms';
import { useStepTexts } from '../../kit/fields/useStepTexts';
import { StepFrame } from '../../kit/frame/StepFrame';
import { showStepAlertAtom } from '../../kit/frame/showStepAlertAtom';
import { AiGenerationSection } from './AiGenerationSection';
import { PrimaryDescription, SecondaryDescription } from './inputs/descriptions';
import { PrimaryHeadline, SecondaryHeadline } from './inputs/headlines';
import { ReferenceNote } from './inputs/ReferenceNote';
import { followedTextsAtom } from './inputs/textFields';
import { nextWithNoteAtom } from './nextWithNoteAtom';

const views: Record<ViewType, ComponentType> = {
  ReferenceNote,
  AiGeneration: AiGenerationSection,
  PrimaryHeadline,
  PrimaryDescription,
  SecondaryHeadline,
  SecondaryDescription,
};

function renderViewItem({ item }: { item: ViewType }) {
  const View = views[item];
  return <View />;
}

/** The step with the texts of the listing. Photos belong to a listing that the service knows. */
export function Description() {
  const { isListingExisted } = useAtomValue(saveListingUIAtom);
  const { isBrandTabVisible } = useAtomValue(activeBrandTabAtom);
  const showAlert = useSetAtom(showStepAlertAtom);
  useAtomValue(followedTextsAtom);

  // The text that is wrong may be on the tab that does not show.
  const tellBrands = () =>
    isBrandTabVisible && showAlert({ screen: Screen.Description, title: 'description' });

  return (
    <StepFrame
      screen={Screen.Description}
      views={VIEWS}
      renderViewItem={renderViewItem}
      next={[nextWithNoteAtom, nextActionResultAtom]}
      onHeldBack={tellBrands}
      back={Screen.Price}
      to={isListingExisted ? Screen.Gallery : Screen.SaveListing}
      destination={isListingExisted ? undefined : Screen.Gallery}
      eventAtom={descriptionEventTrackingAtom}
      header={<DescriptionBrandTabs />}
    />
  );
}

/** A listing on both Malaysian portals has texts for each of them. */
function DescriptionBrandTabs() {
  const t = useStepTexts();
  const { spacing } = useTessel();
  const shouldRender = useAtomValue(shouldRenderBrandTabAtom);
  const { orderedBrands, activeBrand } = useAtomValue(activeBrandTabAtom);
  const choose = useSetAtom(descriptionBrandTabAtom);
  const latch = useSetAtom(shouldRenderBrandTabAtom);
  const [visit, setVisit] = useState(0);

  useFocusEffect(
    useCallback(() => {
      // The first save may have brought texts for the other portal since the last visit.
      latch();
      // The pill lies where the tab was laid out, so each visit lays the tabs out again.
      setVisit((count) => count + 1);
    }, [latch]),
  );

  if (!shouldRender) return null;
  return (
    <Segment
      key={visit}
      items={orderedBrands.map((brand) => ({
        eventKey: brand,
        label: t(BRAND_LABEL_KEY[brand]),
        icon: BRAND_TAB_ICON[brand],
      }))}
      activeKey={activeBrand}
      onSelect={(key) => choose(orderedBrands.find((brand) => brand === key) ?? activeBrand)}
      style={{ margin: spacing('x4') }}
    />
  );
}
