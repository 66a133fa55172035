import { AgentScope } from '@core/lifecycle';
import { inventory } from '@orl/domain/graphql/documents/inventory';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useEffect, useState } from 'react';
import { inTime } from './inTime';
import { useUser } from './useUser';

interface Reply {
  subscription?: { name?: string }[] | null;
}

/** The newest answer, so that what is opened later knows the package at once. */
let known: string | undefined;
AgentScope.add(() => {
  known = undefined;
});

/** The name of the agent's package, empty where there is none; nothing until it is known. */
export function usePackageType() {
  const client = useGraphqlClient();
  const skipReadvertise = !!useUser().user?.featureToggle?.isListingManagementV3AppEnabled;
  const [packageType, setPackageType] = useState(known);

  useEffect(() => {
    let isHere = true;
    const isSameAgent = AgentScope.watch();
    const show = (name: string) => isHere && setPackageType(name);
    const answer = client
      .query<Reply>({
        query: inventory,
        variables: { isActive: true, skipSpecialist: true, skipReadvertise },
        fetchPolicy: 'cache-first',
      })
      .then(
        ({ subscription }) => {
          const name = subscription?.[0]?.name ?? '';
          if (isSameAgent()) known = name;
          return name;
        },
        () => known ?? '',
      );
    inTime(answer, async () => known ?? '').then(show);
    answer.then(show);
    return () => {
      isHere = false;
    };
  }, [client, skipReadvertise]);

  return packageType;
}
