import { useAtomValue, useSetAtom } from 'jotai';
import type { ComponentType } from 'react';
import { Screen } from '../../core/Screen';
import { activeBrandTabAtom } from '../../fields/description/brandTabs';
import { VIEWS, type ViewType } from '../../fields/description/constants';
import {
  descriptionEventTrackingAtom,
  nextActionAtom,
  nextActionResultAtom,
} from '../../fields/description/descriptionStep';
import { StepFrame } from '../frame/StepFrame';
import { showStepAlertAtom } from '../frame/showStepAlertAtom';
import { saveListingUIAtom } from '../saving/saveListing';
import { AiGenerationSection } from './AiGenerationSection';
import { DescriptionBrandTabs } from './DescriptionBrandTabs';
import { PrimaryDescription } from './inputs/PrimaryDescription';
import { PrimaryHeadline } from './inputs/PrimaryHeadline';
import { ReferenceNote } from './inputs/ReferenceNote';
import { SecondaryDescription } from './inputs/SecondaryDescription';
import { SecondaryHeadline } from './inputs/SecondaryHeadline';
import { followedTextsAtom } from './inputs/textFields';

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
      views={VIEWS}
      renderViewItem={renderViewItem}
      next={[nextActionAtom, nextActionResultAtom]}
      onHeldBack={tellBrands}
      back={Screen.Price}
      to={isListingExisted ? Screen.Gallery : Screen.SaveListing}
      destination={isListingExisted ? undefined : Screen.Gallery}
      eventAtom={descriptionEventTrackingAtom}
      header={<DescriptionBrandTabs />}
    />
  );
}
