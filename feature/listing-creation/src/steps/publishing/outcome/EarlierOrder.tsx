import { useTranslate } from '@core/i18n';
import { tell } from '@core/notices';
import { useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';
import { findEarlierOrderAtom } from '../posting/postListing';

/** Tells of an order that turns out to have arrived, before the agent orders the same again. */
export function EarlierOrder() {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const find = useSetAtom(findEarlierOrderAtom);
  const look = useEffectEvent(async () => {
    if (await find()) tell({ text: t('preview_earlier_order_found'), stays: true });
  });
  useEffect(() => void look(), []);
  return null;
}
