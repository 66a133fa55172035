import { OverScreens } from '@core/sheets';
import { withStaticProperties } from '@tessel/theme';
import { CompactModalLayer, type CompactModalLayerProps } from './CompactModalLayer';
import { TesselCompactModalBody } from './TesselCompactModalBody';
import { TesselCompactModalFooter } from './TesselCompactModalFooter';

export interface TesselCompactModalProps extends CompactModalLayerProps {
  /** The agent's wishes are only reported: the dialog goes when its owner says so. */
  isVisible: boolean;
}

const Root = ({ isVisible, ...layer }: TesselCompactModalProps) =>
  isVisible && (
    <OverScreens>
      <CompactModalLayer {...layer} />
    </OverScreens>
  );
Root.displayName = 'TesselCompactModal';

/** A small dialog that slides up from below. */
export const TesselCompactModal = withStaticProperties(Root, {
  Body: TesselCompactModalBody,
  Footer: TesselCompactModalFooter,
});
