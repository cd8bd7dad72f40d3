import { ContainerModule } from 'inversify'
import { internalModule } from '../serviceClient'
import { BackgroundUploadEndpoint, InternalBackgroundUploadEndpoint } from './BackgroundUploadEndpoint'
import { BackgroundUploadService, backgroundUploadClientId } from './BackgroundUploadService'

export const BackgroundUploadModule = new ContainerModule(({ bind }) => {
  bind(backgroundUploadClientId).to(BackgroundUploadService).inSingletonScope()
})
export const InternalBackgroundUploadModule = internalModule(BackgroundUploadEndpoint, InternalBackgroundUploadEndpoint)
