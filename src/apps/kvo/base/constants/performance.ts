export const PerformanceStatusCodes = {
  BelowAverage: 'below-avg',
  Average: 'avg',
  NearLeader: 'near-lead',
  Leader: 'lead'
} as const
