import { EmptyState } from '@tessel/empty-state';
import { Icon } from '@tessel/icon';
import { NotificationBellActivityOutline } from '@tessel/icons';

export const Nothing = () => (
  <EmptyState
    picture={<Icon icon={NotificationBellActivityOutline} width={48} height={48} />}
    title="No leads yet"
    body="They show here as soon as somebody asks about your listings."
  />
);

export const Failed = () => (
  <EmptyState
    title="Your leads did not load"
    body="Check your connection."
    action="Try again"
    onAction={() => undefined}
  />
);
