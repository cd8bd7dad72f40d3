/*
 * Builds the kelvaro image, with `injectViewId` turning an id into props.
 */
import { injectViewId } from '@platform/react/injectViewId'
import { createPicture } from '../../image/createPicture'

export const Image = createPicture({ propsOf: injectViewId })
