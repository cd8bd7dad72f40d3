import { Divider, useVimble } from '@vimble/packages/listing-creation'

export const Separator = () => <Divider style={{ marginVertical: useVimble().spacing('x6') }} />
