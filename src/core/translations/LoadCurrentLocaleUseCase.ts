import { transient } from '@core/container/container'
import { ObservableUseCase } from '@core/results/ObservableUseCase'
import { success } from '@core/results/Result'
import { map } from 'rxjs'
import { CurrentLocaleRecord } from './CurrentLocaleRecord'

/**
 * Emits the agent's language, "en" or "th", now and after every change. Translations use longer names, such as "en-SG".
 */
@transient(CurrentLocaleRecord)
export class LoadCurrentLocaleUseCase extends ObservableUseCase<[], string> {
  constructor(private locale: CurrentLocaleRecord) {
    super()
  }

  execute() {
    return this.locale.observe().pipe(map(locale => success(locale)))
  }

  onException() {}
}
