/*
 * Hands one GraphQL client down the React tree through a context, and throws where a component
 * asks for it outside the provider.
 */
import { createContext, useContext } from 'react';
import type { GraphqlClient } from './GraphqlClient';

const GraphqlContext = createContext<GraphqlClient | null>(null);

export const GraphqlProvider = GraphqlContext.Provider;

/** The shell's one client. */
export function useGraphqlClient() {
  const client = useContext(GraphqlContext);
  if (!client) throw new Error('useGraphqlClient must be used within a GraphqlProvider');
  return client;
}
