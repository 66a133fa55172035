import { ApolloHelper } from './ApolloHelper';
import { commonFragments } from './documents/commonFragments';
import { REFERENCE_QUERY } from './documents/REFERENCE_QUERY';

export const ApolloCommons = {
  COMMON_QUERIES: { REFERENCE_QUERY },
  commonFragments,
  ApolloHelper,
};
