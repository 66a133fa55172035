import { Gateway } from '@core/sheets/Gateway';
import { withStaticProperties } from '@tessel/theme';
import { useState } from 'react';
import { BottomSheetContent, type BottomSheetContentProps } from './BottomSheetContent';
import { Destination } from './Destination';

interface Props extends Partial<BottomSheetContentProps> {
  destination?: Destination;
}

function Sheet({
  destination = Destination.Home,
  isVisible = false,
  onHideRequest,
  onAnimationEnd,
  ...content
}: Props) {
  const [wasVisible, setWasVisible] = useState(false);
  const [isShown, setShown] = useState(false);
  const [isHiding, setHiding] = useState(false);

  const turn = (isOn: boolean) => {
    if (isShown) setHiding(!isOn);
    setShown(isOn);
  };
  if (isVisible !== wasVisible) {
    setWasVisible(isVisible);
    turn(isVisible);
  }

  if (!isShown && !isHiding) return null;
  return (
    <Gateway into={destination}>
      <BottomSheetContent
        {...content}
        isVisible={isShown}
        onHideRequest={() => {
          onHideRequest?.();
          turn(false);
        }}
        onAnimationEnd={() => {
          setHiding(false);
          onAnimationEnd?.();
        }}
      />
    </Gateway>
  );
}
Sheet.displayName = 'BottomSheet';

/** A sheet over the whole screen, opened from anywhere within it. It stays until it has slid away. */
export const BottomSheet = withStaticProperties(Sheet, { destination: Destination });
