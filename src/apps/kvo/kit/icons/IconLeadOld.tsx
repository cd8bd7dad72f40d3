import { Path } from '@vimble/drawing/shapes'
import { createIcon } from './createIcon'

export const IconLeadOld = createIcon(
  { width: 16, height: 16, fill: '#3E4246' },
  <Path d="M8 1.5a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13zM8.6 4.2v3.5l2.6 1.6-.6 1-3.2-2V4.2z" fillRule="evenodd" />
)
