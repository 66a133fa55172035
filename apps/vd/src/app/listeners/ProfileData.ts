import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';

const needed = ['firstName', 'lastName', 'email', 'fullName'] as const;

/** Asks for the names of an agent whose login came without them: once with each token. */
export const ProfileData = observer(() => {
  const { auth } = useStore();
  const accessToken = auth.data?.accessToken;
  useEffect(() => {
    const user = accessToken ? auth.data?.user : undefined;
    if (user && needed.some((field) => user[field] == null)) auth.getUserData();
  }, [accessToken, auth]);
  return null;
});
