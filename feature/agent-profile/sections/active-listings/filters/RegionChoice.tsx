import { useState } from 'react';
import { getSelectedRegionFromCode, hasRegions } from '../../../areas/regions';
import { RegionFilter } from './RegionFilter';
import { RegionsModal } from './RegionsModal';

interface Props {
  regionCode?: string;
  onRegionChange: (code: string) => void;
  isLoading?: boolean;
}

/** The region to which listings are narrowed. */
export function RegionChoice({ regionCode, onRegionChange, isLoading }: Props) {
  const [isOpen, setOpen] = useState(false);
  const region = getSelectedRegionFromCode(regionCode);
  if (!hasRegions) return null;
  return (
    <>
      <RegionFilter
        selectedRegion={region?.id ?? ''}
        onPress={() => setOpen(true)}
        isLoading={isLoading}
      />
      <RegionsModal
        isVisible={isOpen}
        onClosePress={() => setOpen(false)}
        selectedRegion={region?.code ?? ''}
        onRegionChange={(code) => {
          setOpen(false);
          onRegionChange(code);
        }}
      />
    </>
  );
}
