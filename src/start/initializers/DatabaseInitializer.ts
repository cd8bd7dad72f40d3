import { transient } from '@core/container/container'
import { AppInitializer } from './AppInitializer'

/** Start-up itself empties the database; this keeps the place of work that needs its tables. */
@transient()
export class DatabaseInitializer extends AppInitializer {
  protected async execute() {}
}
