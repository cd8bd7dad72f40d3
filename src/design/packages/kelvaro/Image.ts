import { injectViewId } from '@platform/injectViewId'
import { createPicture } from '../../image/createPicture'

export const Image = createPicture({ propsOf: injectViewId })
