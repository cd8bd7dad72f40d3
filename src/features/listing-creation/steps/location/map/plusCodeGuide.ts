import { serviceAddress, settings } from '@platform/build/settings'

const { mapPage, helpPage, illustration } = settings.plusCodes

/** Links and image that explain plus codes to agents. */
export const plusCodeGuide = {
  mapPage,
  helpPage: helpPage || `${serviceAddress('help-centre')}/how-to-insert-plus-code-in-your-listings/`,
  illustration: illustration || `${serviceAddress('pictures')}/plus-code/example.svg`
}
