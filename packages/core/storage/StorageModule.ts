/*
 * Binds both stores as constants, so whoever asks the container for one of them shares the same
 * instance.
 */
import { ContainerModule } from '@core/injection';
import { NonPersistentDatabase } from '@core/local-database';
import { defaultStore } from '@platform/storage';
import { mmkvId } from './mmkvId';

export const StorageModule = new ContainerModule(({ bind }) => {
  bind(mmkvId).toConstantValue(defaultStore());
  bind(NonPersistentDatabase).toConstantValue(new NonPersistentDatabase('app'));
});
