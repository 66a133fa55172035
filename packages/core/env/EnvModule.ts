import { ContainerModule } from '@core/injection';
import { BUILD_PROFILE } from './buildConstants';
import { buildProfileId } from './buildProfileId';

export const EnvModule = new ContainerModule(({ bind }) => {
  bind(buildProfileId).toConstantValue(BUILD_PROFILE);
});
