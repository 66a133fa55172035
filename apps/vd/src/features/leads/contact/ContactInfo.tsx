import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { getLeadTitle } from '@vd/domain/lead/getLeadTitle';
import type { Enquirer } from '@vd/domain/lead/Lead';
import { View } from 'react-native';

/**
 * Where an enquirer can be reached, but for the number that stands above in the place of a name. An e-mail
 * address may be too long for it.
 */
export function ContactInfo({ enquirer }: { enquirer: Enquirer }) {
  const { spacing } = useTessel();
  const { consumerMobile, whatsappUsername, consumerEmail } = enquirer;
  const contacts = [getLeadTitle({ consumerMobile }), whatsappUsername, consumerEmail];
  const title = getLeadTitle(enquirer);
  return (
    <View style={{ gap: spacing('x1') }}>
      {contacts
        .filter((contact) => contact && (contact === consumerEmail || contact !== title))
        .map((contact) => (
          <Text key={contact} typography="body/s" color="text/active/secondary" selectable>
            {contact}
          </Text>
        ))}
    </View>
  );
}
