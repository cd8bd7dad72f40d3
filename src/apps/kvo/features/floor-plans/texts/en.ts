export const en = {
  'floorplan.gallery-tooltip': 'Tap twice to zoom in',
  'floorplan.plans': 'Floor plans',
  'floorplan.title': 'Floor plan {page} of {count}',
  'floorplan.previous': 'Previous floor plan',
  'floorplan.next': 'Next floor plan'
} as const
