import { TranslationRegistry } from '@core/translations/TranslationRegistry'
import { ContainerModule } from 'inversify'
import { ListingOverviewTranslation } from './ListingOverviewTranslation'

export const ListingOverviewModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(ListingOverviewTranslation)
})
