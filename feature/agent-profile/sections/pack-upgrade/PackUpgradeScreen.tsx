import { Config } from '@core/env';
import { links } from '@platform/links';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { Button } from '@tessel/button';
import { EmailOutline, PhoneOutline, type TesselIcon } from '@tessel/icons';
import { Spinner } from '@tessel/spinner';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { EditScreenWrapper } from '../../kit/edit-screen/EditScreenWrapper';
import { getAccountManagerActionAtom, getUserDataActionAtom } from '../../state/userAtoms';
import { useAgentsTranslation } from '../../useAgentsTranslation';

interface ContactButtonProps {
  icon: TesselIcon;
  text?: string;
  address: string;
}

const ContactButton = ({ icon: Icon, text, address }: ContactButtonProps) =>
  !!text && (
    <Button type="secondary" onPress={() => links.open(address)}>
      <Button.Icon>
        <Icon />
      </Button.Icon>
      <Button.Text>{text}</Button.Text>
    </Button>
  );

/** Says that a feature needs a larger package, and whom to ask for it. */
export function PackUpgradeScreen() {
  const { params } = useRoute<RouteProp<{ upgrade?: { feature?: string } }>>();
  const translate = useAgentsTranslation();
  const { spacing } = useTessel();
  const contact = useUpgradeContact();
  const feature = params?.feature ?? translate('pack_upgrade_full_profile');

  return (
    <EditScreenWrapper header={{ title: translate('pack_upgrade_title') }}>
      <View style={{ gap: spacing('x4') }}>
        <Text typography="body/s">{translate('pack_upgrade_description', { feature })}</Text>
        {contact ? (
          <>
            <View>
              <Text typography="caption/xs" color="text/active/secondary">
                {translate(contact.name ? 'pack_upgrade_manager' : 'pack_upgrade_support')}
              </Text>
              {contact.name && <Text typography="label/m">{contact.name}</Text>}
            </View>
            <ContactButton
              icon={PhoneOutline}
              text={contact.mobile}
              address={`tel:${contact.mobile?.replaceAll(' ', '')}`}
            />
            <ContactButton
              icon={EmailOutline}
              text={contact.email}
              address={`mailto:${contact.email}`}
            />
          </>
        ) : (
          <Spinner />
        )}
      </View>
    </EditScreenWrapper>
  );
}

interface Contact {
  /** Nobody's, for the customer support. */
  name?: string;
  mobile?: string;
  email?: string;
}

/** Whom the agent can ask for a larger package, once that is known. */
function useUpgradeContact() {
  const findUser = useSetAtom(getUserDataActionAtom);
  const findManager = useSetAtom(getAccountManagerActionAtom);
  const [contact, setContact] = useState<Contact>();

  useEffect(() => {
    const find = async (): Promise<Contact> => {
      const user = await findUser(true);
      const umstId = user?.status === 'success' && user.data.umstid;
      const manager = umstId ? await findManager({ umstId }) : undefined;
      const owner = manager?.status === 'success' ? manager.data.owner : undefined;
      // Whoever cannot be reached is no help.
      if (owner?.mobile || owner?.email) return owner;
      return { mobile: Config.SUPPORT_PHONE, email: Config.SUPPORT_EMAIL };
    };
    find().then(setContact);
  }, [findUser, findManager]);

  return contact;
}
