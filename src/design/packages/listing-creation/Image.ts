import { memo } from 'react'
import { createPicture } from '../../image/createPicture'

/** With a `recyclingKey`, a reused view in a list drops its previous image. */
const propsOf = (id?: string) => (id ? { testID: `test-${id}`, recyclingKey: `img-${id}` } : {})

export const Image = memo(createPicture({ propsOf }))
