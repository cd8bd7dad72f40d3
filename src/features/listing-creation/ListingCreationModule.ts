import { TranslationRegistry } from '@core/translations/TranslationRegistry'
import { ContainerModule } from 'inversify'
import { ListingCreationTranslation } from './ListingCreationTranslation'

export const ListingCreationModule = new ContainerModule(({ bind }) => {
  bind(TranslationRegistry).to(ListingCreationTranslation)
})
