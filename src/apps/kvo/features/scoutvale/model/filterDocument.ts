import type { FilterDefinition } from './filterConfig'
import { NO_MOP, NO_SSD } from './filterValues'
import { statusOptions } from './statusDates'

const optionsFrom = (...values: string[]) => values.map(value => ({ id: value, value, label: value }))
/** Chip that clears the selection, because pressing a selected chip doesn't deselect it. */
const anyOption = { id: 'any', value: '', label: 'Any' }

/** A filter definition that can be stored as JSON, because its validation pattern is a string. */
type SerializedFilter = Omit<FilterDefinition, 'validation'> & { validation?: { pattern: string } }

/** All filters for prospects, in the order of the screen. */
export const filterDocument: { filters: SerializedFilter[] } = {
  filters: [
    { id: 'property_type', type: 'chips', options: [anyOption, ...optionsFrom('Condo', 'Landed', 'HDB')] },
    { id: 'location', type: 'search', localization: { defaultPlaceholder: 'District, street, project or station' } },
    {
      id: 'ssd_status',
      type: 'chips',
      options: [anyOption, ...optionsFrom(...statusOptions(NO_SSD))],
      visibility: { showWhen: { property_type: ['Condo', 'Landed'] } }
    },
    {
      id: 'mop_status',
      type: 'chips',
      options: [anyOption, ...optionsFrom(...statusOptions(NO_MOP))],
      visibility: { showWhen: { property_type: ['HDB'] } }
    },
    {
      id: 'bedrooms',
      type: 'chips',
      options: optionsFrom('1', '2', '3', '4', '5+'),
      chipConfig: { multiSelect: true }
    },
    {
      id: 'bathrooms',
      type: 'chips',
      options: optionsFrom('1', '2', '3', '4', '5+'),
      chipConfig: { multiSelect: true }
    },
    {
      id: 'valuationRange',
      type: 'range_input',
      rangeConfig: { prefix: 'S$', minPlaceholder: 'Any', maxPlaceholder: 'Any' }
    },
    {
      id: 'sizeRange',
      type: 'range_input',
      rangeConfig: { suffix: 'sqft', minPlaceholder: 'Any', maxPlaceholder: 'Any' }
    },
    {
      id: 'gainsPercentFrom',
      type: 'chips',
      options: [anyOption, ...['10', '20', '30', '50'].map(value => ({ id: value, value, label: `${value}% or more` }))]
    },
    { id: 'leaseType', type: 'chips', options: [anyOption, ...optionsFrom('Freehold', 'Leasehold')] },
    {
      id: 'lastTransactionDateFrom',
      type: 'text_input',
      localization: { defaultPlaceholder: 'A year, such as 2021' },
      validation: { pattern: '^\\s*((19|20)\\d{2}(-(0[1-9]|1[0-2])-(0[1-9]|[12]\\d|3[01]))?)?\\s*$' }
    }
  ]
}
