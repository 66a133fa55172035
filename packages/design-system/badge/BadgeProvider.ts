import { createContext, useContext } from 'react';

export type BadgeColor = 'neutral' | 'red' | 'orange' | 'green' | 'teal';

export type BadgeState<Color = BadgeColor> = {
  /** Filled or outlined. */
  type: 'primary' | 'secondary';
  color: Color;
  inactivated?: boolean;
};

const BadgeContext = createContext<BadgeState>({ type: 'primary', color: 'neutral' });

export const BadgeProvider = BadgeContext.Provider;

/** What the badge around a part is like. */
export const useBadge = () => useContext(BadgeContext);
