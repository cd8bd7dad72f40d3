export const areas = {
  operates_in: 'Where you work',
  regions_operated: 'Districts',
  hdb_estates: 'HDB estates',
  selected: '{{selected}} selected'
}
