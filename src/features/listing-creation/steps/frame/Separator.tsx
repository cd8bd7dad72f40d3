import { Divider, useVimble } from '@vimble/packages/listing-creation'

/** Stands between two sections. */
export const Separator = () => <Divider style={{ marginVertical: useVimble().spacing('x6') }} />
