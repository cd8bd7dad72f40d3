/** Texts shared by several steps. */
export const en = {
  'common.something_went_wrong': 'Something went wrong',
  'loader.loading': 'Loading',
  'loader.validating': 'Checking your answers',
  'loader.saving': 'Saving your listing',
  'loader.final_action.post': 'Posting your listing',
  'loader.final_action.repost': 'Reposting your listing',
  'loader.final_action.resume': 'Resuming your listing',
  'loader.final_action.reactivate': 'Reactivating your listing'
} as const
