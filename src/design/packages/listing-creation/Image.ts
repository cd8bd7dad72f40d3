import { memo } from 'react'
import { createPicture } from '../../image/createPicture'

/** In a list, a view that is used again drops its former picture. */
const propsOf = (id?: string) => (id ? { testID: `test-${id}`, recyclingKey: `img-${id}` } : {})

export const Image = memo(createPicture({ propsOf }))
