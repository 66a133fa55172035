export { AgentProfileDao } from './daos/AgentProfileDao';
export { EntitlementDao } from './daos/EntitlementDao';
export { FeaturesDao } from './daos/FeaturesDao';
export { ListingDao } from './daos/ListingDao';
export { ListingRuleDao } from './daos/ListingRuleDao';
export { ReferenceDataDao } from './daos/ReferenceDataDao';
export { UserDao } from './daos/UserDao';
export type { AgentProfileEntity } from './entities/AgentProfileEntity';
export type { EntitlementEntity } from './entities/EntitlementEntity';
export type { FeaturesEntity } from './entities/FeaturesEntity';
export type {
  ListingCreationEntity,
  ListingImage,
  ListingVideo,
} from './entities/ListingCreationEntity';
export type { ListingRuleEntity } from './entities/ListingRuleEntity';
export type { ReferenceDataEntity } from './entities/ReferenceDataEntity';
export type { UserEntity } from './entities/UserEntity';
export type { FieldConfig } from './fields/FieldConfig';
export { FieldName } from './fields/FieldName';
export { getFieldsConfig } from './fields/getFieldsConfig';
export { getPreviewUrl } from './fields/getPreviewUrl';
export { NonPersistentDatabase } from './NonPersistentDatabase';
