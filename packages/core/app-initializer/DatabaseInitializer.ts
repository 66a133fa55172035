import { injects } from '@core/injection';
import { AppInitializer } from './AppInitializer';

/** The database is emptied before the initializers run. */
export class DatabaseInitializer extends AppInitializer {
  async execute() {}

  onError() {}
}
injects(DatabaseInitializer);
