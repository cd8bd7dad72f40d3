import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const Email = createIcon(
  { width: 24, height: 24 },
  <Path
    d="M4 5h16a1 1 0 0 1 1 1v12a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1V6a1 1 0 0 1 1-1zm.5 3.2v9.3h15V8.2l-6.85 5.7a1 1 0 0 1-1.3 0zm1.2-1.7L12 11.75l6.3-5.25z"
    fillRule="evenodd"
  />
)
