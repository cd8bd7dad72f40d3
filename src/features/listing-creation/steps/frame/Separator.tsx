import { Divider, useVimble } from '@vimble/packages/listing-creation'

/** The line between two sections. */
export const Separator = () => <Divider style={{ marginVertical: useVimble().spacing('x6') }} />
