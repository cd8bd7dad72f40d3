export const frame = {
  optional: 'optional',
  text_input_placeholder: 'Enter {{text}}',

  unit_block: 'Block',
  unit_floor: 'Floor',
  unit_number: 'Unit no.',
  mask_unit_number: 'Hide the unit number from others',

  unchecked_title: 'Not checked yet',
  unchecked_description:
    'Some of what you entered couldn’t be checked. Check your connection and try again in a moment.'
}
