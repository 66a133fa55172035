import { Header } from '@tessel/header';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { injectViewId } from '@vd/kit/injectViewId';
import type { ReactNode } from 'react';

export interface TesselHeaderProps {
  title?: string;
  onBack?: () => void;
  rightActions?: ReactNode;
  /** Whether the button goes back, or closes the screen. */
  variant?: 'back' | 'default';
}

/** The top bar of a screen of its own. */
export const TesselHeader = ({
  title,
  onBack = () => {},
  rightActions,
  variant = 'back',
}: TesselHeaderProps) => (
  <Header
    title={title}
    icon={variant === 'back' ? undefined : CrossedLargeCloseOutline}
    onLeave={onBack}
    leaveButton={injectViewId('back-button')}
  >
    {rightActions}
  </Header>
);
