import { constructCheckBoxData } from '../../../stores/leads/filterOptions'
import { pressOption } from './pressOption'

const optionsOf = (...ids: string[]) => constructCheckBoxData(ids.map(id => ({ testId: id, value: id, label: id })))

/** What is checked after each press. */
function press(ids: string[], presses: string[]) {
  let options = optionsOf(...ids)
  return presses.map(id => {
    options = pressOption(options, id)
    return options.flatMap(option => (option.checked ? option.id : [])).join()
  })
}

test('options are checked one by one, also all of them', () =>
  expect(press(['hot', 'warm'], ['hot', 'warm', 'hot', 'warm'])).toEqual(['hot', 'hot,warm', 'warm', '']))

test('an option for all excludes the others, and comes back when all or none of them are checked', () =>
  expect(press(['all', 'a', 'b'], ['all', 'all', 'a', 'b', 'b', 'b', 'a', 'all'])).toEqual([
    'all',
    'all',
    'a',
    'all',
    'b',
    'all',
    'a',
    'all'
  ]))
