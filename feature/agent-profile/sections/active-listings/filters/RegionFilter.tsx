import { ChevronDownSmallOutline } from '@tessel/icons';
import { SingleChips } from '@tessel/selection';
import { useAgentsTranslation } from '../../../useAgentsTranslation';

interface Props {
  /** Empty for all regions. */
  selectedRegion: string;
  onPress: (event: { value: string }) => void;
  isLoading?: boolean;
}

/** Names the chosen region and opens the choice. */
export function RegionFilter({ selectedRegion, onPress, isLoading }: Props) {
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
