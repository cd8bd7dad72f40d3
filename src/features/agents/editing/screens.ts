import { type LateScreens, lateScreen } from '../navigation/lateScreen'
import { Screen } from '../navigation/Screen'

export const editingScreens = {
  [Screen.EditLanguages]: lateScreen(async () => (await import('./languages/EditLanguages')).EditLanguages),
  [Screen.EditSkills]: lateScreen(async () => (await import('./skills/EditSkills')).EditSkills),
  [Screen.EditSpecialisationsDetails]: lateScreen(
    async () => (await import('./specialisations/EditSpecialisations')).EditSpecialisations
  )
} satisfies LateScreens
