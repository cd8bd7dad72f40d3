import { ContainerModule } from 'inversify'
import { internalModule } from '../serviceClient'
import { PreviewApi } from './PreviewApi'
import { InternalPreviewEndpoint, PreviewEndpoint } from './PreviewEndpoint'

export const PreviewModule = new ContainerModule(({ bind }) => {
  bind(PreviewEndpoint).toSelf().inSingletonScope()
  bind(PreviewApi).toSelf().inSingletonScope()
})
export const InternalPreviewModule = internalModule(PreviewEndpoint, InternalPreviewEndpoint)
