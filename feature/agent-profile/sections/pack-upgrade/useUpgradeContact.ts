import { Config } from '@core/env';
import { useSetAtom } from 'jotai';
import { useEffect, useState } from 'react';
import { getAccountManagerActionAtom, getUserDataActionAtom } from '../../state/userAtoms';

interface Contact {
  /** Nobody's, for the customer support. */
  name?: string;
  mobile: string;
  email: string;
}

/** Whom the agent can ask for a larger package, once that is known. */
export function useUpgradeContact() {
  const findUser = useSetAtom(getUserDataActionAtom);
  const findManager = useSetAtom(getAccountManagerActionAtom);
  const [contact, setContact] = useState<Contact>();

  useEffect(() => {
    const find = async (): Promise<Contact> => {
      const user = await findUser(true);
      const umstId = user?.status === 'success' && user.data.umstid;
      const manager = umstId ? await findManager({ umstId }) : undefined;
      if (manager?.status === 'success') return manager.data;
      return { mobile: Config.SUPPORT_PHONE, email: Config.SUPPORT_EMAIL };
    };
    find().then(setContact);
  }, [findUser, findManager]);

  return contact;
}
