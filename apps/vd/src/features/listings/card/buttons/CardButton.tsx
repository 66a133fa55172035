import { Touchable } from '@vd/kit/touchable';
import type { ReactNode } from 'react';
import { LISTING_CARD_ACTIVE_OPACITY } from '../listingCardConstants';
import { useCardStyles } from '../styles';

interface CardButtonProps {
  id: string;
  onPress: () => void;
  children: ReactNode;
}

/** A button at the foot of a card. */
export function CardButton({ id, onPress, children }: CardButtonProps) {
  const { leadsButton } = useCardStyles();
  return (
    <Touchable
      id={id}
      accessibilityRole="button"
      activeOpacity={LISTING_CARD_ACTIVE_OPACITY}
      onPress={onPress}
      style={leadsButton.container}
    >
      {children}
    </Touchable>
  );
}
