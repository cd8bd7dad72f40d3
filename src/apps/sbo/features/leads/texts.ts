import { texts as detail } from './detail/texts'
import { texts as filter } from './filter/texts'
import { texts as inbox } from './inbox/texts'
import { texts as search } from './search/texts'

export const texts = {
  ...detail,
  ...filter,
  ...inbox,
  ...search,
  generic_error_description: 'Please try again in a moment.',
  generic_error_title: 'We couldn’t load this',
  leads: 'Leads'
} as const
