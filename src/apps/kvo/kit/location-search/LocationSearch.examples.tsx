import { examples } from '@vimble/catalogue/Examples'
import { Sample } from '../examples/Sample'
import { CommonAutoCompleteSearchLocation } from './CommonAutoCompleteSearchLocation'

const project = {
  displayText: 'Tampines GreenTerrace',
  displayDescription: '868B Tampines Street 98, Tampines, Pasir Ris / Tampines',
  displayType: 'HDB Apartment'
}
const estate = { displayText: 'Tampines and all that lies around its reservoir and parks', displayType: 'HDB Estate' }

export default examples('Kit: search for places', { kelvaro: { CommonAutoCompleteSearchLocation } }, () => ({
  'With the address': (
    <Sample>
      <CommonAutoCompleteSearchLocation searchText="tam str" item={project} onPress={() => undefined} />
      <CommonAutoCompleteSearchLocation searchText="tam" item={estate} onPress={() => undefined} />
    </Sample>
  ),
  'On one line': (
    <Sample>
      <CommonAutoCompleteSearchLocation isOneLine searchText="tam" item={project} onPress={() => undefined} />
      <CommonAutoCompleteSearchLocation isOneLine searchText="tam" item={estate} onPress={() => undefined} />
    </Sample>
  )
}))
