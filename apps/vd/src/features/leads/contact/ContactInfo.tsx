import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';
import { type Enquirer, getLeadTitle } from '../model';

/** The numbers and addresses under which an enquirer can be reached. */
export function ContactInfo({ enquirer }: { enquirer: Enquirer }) {
  const { spacing } = useTessel();
  const { consumerMobile, whatsappUsername, consumerEmail } = enquirer;
  const contacts = [getLeadTitle({ consumerMobile }), whatsappUsername, consumerEmail];
  return (
    <View style={{ gap: spacing('x1'), paddingBottom: spacing('x3') }}>
      {contacts.filter(Boolean).map((contact) => (
        <Text key={contact} typography="body/s" color="text/active/secondary" selectable>
          {contact}
        </Text>
      ))}
    </View>
  );
}
