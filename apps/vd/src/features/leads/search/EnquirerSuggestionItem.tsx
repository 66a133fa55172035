import { getLeadTitle } from '../model';
import { SuggestionItem, type SuggestionItemProps } from './SuggestionItem';

export function EnquirerSuggestionItem({ item, ...suggestion }: SuggestionItemProps) {
  const { consumerEmail, consumerMobile, whatsappUsername } = item;
  const title = getLeadTitle(item) ?? '';
  const contacts = [consumerEmail, getLeadTitle({ consumerMobile }), whatsappUsername];
  return (
    <SuggestionItem
      {...suggestion}
      title={title}
      information={contacts.filter((contact) => contact !== title)}
    />
  );
}
