import { useEffect, useState } from 'react';
import { useGraphqlClient } from '../graphql';
import { inventory } from '../graphql/documents/inventory';
import { useUser } from '../providers';

interface Reply {
  subscription?: { name?: string }[] | null;
}

/** The name of the agent's package, empty where there is none; nothing until it is known. */
export function usePackageType() {
  const client = useGraphqlClient();
  const skipReadvertise = !!useUser().user?.featureToggle?.isListingManagementV3AppEnabled;
  const [packageType, setPackageType] = useState<string>();

  useEffect(() => {
    let isHere = true;
    client
      .query<Reply>({
        query: inventory,
        variables: { isActive: true, skipSpecialist: true, skipReadvertise },
        fetchPolicy: 'cache-first',
      })
      .then(
        ({ subscription }) => subscription?.[0]?.name ?? '',
        () => '',
      )
      .then((name) => isHere && setPackageType(name));
    return () => {
      isHere = false;
    };
  }, [client, skipReadvertise]);

  return packageType;
}
