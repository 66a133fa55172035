import type { Table } from '../store/Table';
import { agentProfileTableScheme } from './AgentProfileEntity';
import { entitlementsTableSchema } from './EntitlementEntity';
import { featuresTableSchema } from './FeaturesEntity';
import { listingCreationTableScheme } from './ListingCreationEntity';
import { listingRuleTableScheme } from './ListingRuleEntity';
import { propertyTypeTableScheme } from './PropertyTypeEntity';
import { referenceDataTableScheme } from './ReferenceDataEntity';
import { userTableScheme } from './UserEntity';

export const tables: readonly Table[] = [
  listingCreationTableScheme,
  propertyTypeTableScheme,
  referenceDataTableScheme,
  userTableScheme,
  listingRuleTableScheme,
  featuresTableSchema,
  entitlementsTableSchema,
  agentProfileTableScheme,
];
