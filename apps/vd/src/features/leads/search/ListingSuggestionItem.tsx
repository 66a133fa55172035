import { useLocalize } from '@vd/shell/locale';
import { Pill } from './Pill';
import { SuggestionItem, type SuggestionItemProps } from './SuggestionItem';

export function ListingSuggestionItem({ item, ...suggestion }: SuggestionItemProps) {
  const { formatMessage } = useLocalize();
  const { listingId = '', localizedTitle } = item;
  const id = formatMessage({ id: 'lead.details.listing.id' }, { listingId });
  return (
    <SuggestionItem {...suggestion} title={localizedTitle || id} information={[id, item.address]}>
      <Pill item={item} />
    </SuggestionItem>
  );
}
