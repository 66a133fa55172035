import { SheetScrollView } from '@core/sheets';
import { RadioGroup } from '@tessel/selection';
import { StyleSheet } from 'react-native';
import { regions } from '../../../areas/regions';
import { TesselBottomModalWrapper } from '../../../kit/sheet/TesselBottomModalWrapper';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

interface Props {
  isVisible: boolean;
  onClosePress: () => void;
  onRegionChange: (code: string) => void;
  /** A code; empty for all regions. */
  selectedRegion: string;
}

export function RegionsModal({ isVisible, onClosePress, onRegionChange, selectedRegion }: Props) {
  const translate = useAgentsTranslation();
  const choices = [{ code: '', name: translate('all_regions') }, ...regions];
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
