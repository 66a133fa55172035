import { useFocusEffect } from '@react-navigation/native';
import { Segment } from '@tessel/segment';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useCallback, useState } from 'react';
import {
  activeBrandTabAtom,
  descriptionBrandTabAtom,
  shouldRenderBrandTabAtom,
} from '../../fields/description/brandTabs';
import { BRAND_LABEL_KEY, BRAND_TAB_ICON } from '../../fields/description/constants';
import { useStepTexts } from '../fields/useStepTexts';

/** A listing on both Malaysian portals has texts for each of them. */
export function DescriptionBrandTabs() {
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
