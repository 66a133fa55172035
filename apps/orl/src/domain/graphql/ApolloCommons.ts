import { REFERENCE_QUERY } from '@orl/domain/graphql/documents/REFERENCES';
import { ApolloHelper } from './ApolloHelper';
import { commonFragments } from './documents/commonFragments';

export const ApolloCommons = {
  COMMON_QUERIES: { REFERENCE_QUERY },
  commonFragments,
  ApolloHelper,
};
