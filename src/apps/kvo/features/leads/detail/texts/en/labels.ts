export const labels = {
  'lead.labels.empty': 'No labels yet',
  'lead.labels.choose': 'Choose labels',
  'lead.labels.create': 'New label',
  'lead.labels.change': 'Change label',
  'lead.labels.change_name': 'Change {name}',
  'lead.labels.delete_name': 'Delete {name}',

  'lead.labels.name': 'Name',
  'lead.labels.name.placeholder': 'Such as “Call back”',
  'lead.labels.colour': 'Colour',
  'lead.labels.colour.red.primary': 'Red',
  'lead.labels.colour.green.primary': 'Green',
  'lead.labels.colour.orange.primary': 'Orange',
  'lead.labels.colour.grey.primary': 'Grey',
  'lead.labels.colour.red.secondary': 'Light red',
  'lead.labels.colour.green.secondary': 'Light green',
  'lead.labels.colour.orange.secondary': 'Light orange',
  'lead.labels.colour.grey.secondary': 'Light grey',
  'market.watch.watchlist_no_name_error': 'Enter a name.',
  'lead.labels.label_name_length_error': 'A name can have {limit} characters at most.',
  'lead.labels.label_name_unsupported_chars_error': 'A name can’t contain “|” or “;”.',
  'lead.labels.label_duplicate_name_error': 'You already have a label with this name.',

  'lead.labels.add.title': 'Know where you are with each lead',
  'lead.labels.add.desc': 'Make short coloured labels of your own, and put them on your leads.',
  'lead.labels.limit': 'You can have {limit} labels. Delete one to make another.',
  'lead.labels.not_saved': 'Your change was not saved. Please try again.',
  'lead.labels.not_deleted': 'The label was not deleted. Please try again.',

  'lead.labels.delete.label': 'Delete label',
  'lead.delete.confirmation.title': 'Delete this label?',
  'lead.delete.confirmation.description': 'It will be taken off all of your leads.'
}
