import { constructCheckBoxData } from '../../../stores/leads/filterOptions'
import { pressOption } from './pressOption'

const optionsOf = (...ids: string[]) => constructCheckBoxData(ids.map(id => ({ testId: id, value: id, label: id })))

/** Returns the selected options after each press. */
function press(ids: string[], presses: string[]) {
  let options = optionsOf(...ids)
  return presses.map(id => {
    options = pressOption(options, id)
    return options.flatMap(option => (option.checked ? option.id : [])).join()
  })
}

test('options are selected one by one, even all of them', () =>
  expect(press(['hot', 'warm'], ['hot', 'warm', 'hot', 'warm'])).toEqual(['hot', 'hot,warm', 'warm', '']))

test('"all" excludes the others, and returns when all or none of them are selected', () =>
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
