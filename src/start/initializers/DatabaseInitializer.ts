import { transient } from '@core/container/container'
import { AppInitializer } from './AppInitializer'

/** Does nothing yet, since start-up itself empties the database. Tasks that need its tables belong here. */
@transient()
export class DatabaseInitializer extends AppInitializer {
  protected async execute() {}
}
