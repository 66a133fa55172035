import { t } from '@orl/base/texts/t';
import type { ReferenceValue } from '@orl/domain/graphql/ApolloHelper';
import { REFERENCES } from '@orl/domain/graphql/documents/REFERENCES';
import { useGraphqlClient } from '@orl/domain/graphql/GraphqlProvider';
import { useCallback, useEffect, useState } from 'react';

interface Reply {
  references: {
    listingActivityGroup?: ReferenceValue[] | null;
    quoteTypes?: ReferenceValue[] | null;
  };
}

export interface ActivityGroup {
  id: number;
  title: string;
}

interface CreditReferences {
  activityGroups: ActivityGroup[];
  /** Each stands at its code. */
  creditTypes: string[];
}

function referencesOf({ references }: Reply): CreditReferences {
  const all = { id: 0, title: t('all') };
  const groups = (references.listingActivityGroup ?? []).map(({ code, description = '' }) => ({
    id: Number(code),
    title: description,
  }));
  const creditTypes = [all.title];
  for (const { code, description = '' } of references.quoteTypes ?? []) {
    creditTypes[Number(code)] = description;
  }
  return { activityGroups: [all, ...groups.filter(({ id }) => id !== 0)], creditTypes };
}

/** The choices that the service knows; nothing until they are here. */
export function useCreditReferences() {
  const client = useGraphqlClient();
  const [references, setReferences] = useState<CreditReferences>();
  const [hasFailed, setFailed] = useState(false);

  const load = useCallback(() => {
    setFailed(false);
    client
      .query<Reply>({ query: REFERENCES, fetchPolicy: 'cache-first' })
      .then(referencesOf)
      .then(setReferences, () => setFailed(true));
  }, [client]);
  useEffect(load, [load]);

  return { references, hasFailed, load };
}
