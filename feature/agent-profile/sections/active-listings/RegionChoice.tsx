import { SheetScrollView } from '@core/sheets';
import { ChevronDownSmallOutline } from '@tessel/icons';
import { RadioGroup, SingleChips } from '@tessel/selection';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { getSelectedRegionFromCode, hasRegions, regions } from '../../areas/regions';
import { TesselBottomModalWrapper } from '../../kit/sheet/TesselBottomModalWrapper';
import { useAgentsTranslation } from '../../useAgentsTranslation';

interface Props {
  regionCode?: string;
  /** They are narrowed to what a map shows, which is left by choosing a region, or all. */
  isWithinMap?: boolean;
  onRegionChange: (code: string) => void;
  isLoading?: boolean;
}

/** The region to which listings are narrowed. */
export function RegionChoice({ regionCode, isWithinMap, onRegionChange, isLoading }: Props) {
  const translate = useAgentsTranslation();
  const [isOpen, setOpen] = useState(false);
  const region = getSelectedRegionFromCode(regionCode);
  if (!hasRegions && !isWithinMap) return null;
  return (
    <>
      <RegionFilter
        selectedRegion={region?.id ?? (isWithinMap ? translate('map_area') : '')}
        onPress={() => setOpen(true)}
        isLoading={isLoading}
      />
      <RegionsModal
        isVisible={isOpen}
        onClosePress={() => setOpen(false)}
        selectedRegion={region?.code ?? (isWithinMap ? undefined : '')}
        onRegionChange={(code) => {
          setOpen(false);
          onRegionChange(code);
        }}
      />
    </>
  );
}

interface RegionFilterProps {
  /** Empty for all regions. */
  selectedRegion: string;
  onPress: (event: { value: string }) => void;
  isLoading?: boolean;
}

/** Names the chosen region and opens the choice. */
function RegionFilter({ selectedRegion, onPress, isLoading }: RegionFilterProps) {
  const translate = useAgentsTranslation();
  return (
    <SingleChips onSelectionChange={onPress}>
      <SingleChips.View value={selectedRegion} disabled={isLoading}>
        <SingleChips.View.Label>
          {selectedRegion || translate('all_regions')}
        </SingleChips.View.Label>
        <SingleChips.View.SuffixIcon>
          <ChevronDownSmallOutline />
        </SingleChips.View.SuffixIcon>
      </SingleChips.View>
    </SingleChips>
  );
}

interface RegionsModalProps {
  isVisible: boolean;
  onClosePress: () => void;
  onRegionChange: (code: string) => void;
  /** A code; empty for all regions. */
  selectedRegion?: string;
}

function RegionsModal({
  isVisible,
  onClosePress,
  onRegionChange,
  selectedRegion,
}: RegionsModalProps) {
  const translate = useAgentsTranslation();
  const choices = [{ code: '', name: translate('all_regions') }, ...(hasRegions ? regions : [])];
  return (
    <TesselBottomModalWrapper
      isVisible={isVisible}
      onClosePress={onClosePress}
      title={translate('regions')}
      style={styles.sheet}
    >
      <SheetScrollView bounces={false}>
        <RadioGroup value={selectedRegion} onValueChange={onRegionChange}>
          {choices.map(({ code, name }) => (
            <RadioGroup.Radio key={code} value={code}>
              <RadioGroup.Radio.Label>{name}</RadioGroup.Radio.Label>
            </RadioGroup.Radio>
          ))}
        </RadioGroup>
      </SheetScrollView>
    </TesselBottomModalWrapper>
  );
}

const styles = StyleSheet.create({ sheet: { maxHeight: 612 } });
