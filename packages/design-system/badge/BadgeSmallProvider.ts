import { createContext, useContext } from 'react';
import type { BadgeColor, BadgeState } from './BadgeProvider';

type LightColor = 'lightNeutral' | 'lightGreen' | 'lightRed' | 'lightOrange' | 'lightTeal';
export type BadgeSmallColor = BadgeColor | LightColor;
export type BadgeSmallState = BadgeState<BadgeSmallColor>;

const BadgeSmallContext = createContext<BadgeSmallState>({ type: 'primary', color: 'neutral' });

export const BadgeSmallProvider = BadgeSmallContext.Provider;

/** What the small badge around a text is like. */
export const useBadgeSmall = () => useContext(BadgeSmallContext);
