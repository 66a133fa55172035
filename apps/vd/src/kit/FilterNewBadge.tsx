import { BadgeSmall } from '@tessel/badge';
import { useLocalize } from '@vd/base/locale/useLocalize';

/** Marks a field that agents do not know yet. */
export const FilterNewBadge = () => (
  <BadgeSmall color="green">
    <BadgeSmall.Text>{useLocalize().formatMessage({ id: 'common.new' })}</BadgeSmall.Text>
  </BadgeSmall>
);
