import { packages } from '../packages/table'
import { SembrioTheme } from '../theme/SembrioTheme'
import { ThemeVariant } from '../theme/Vimble'

const { core, listingCreation, kelvaro } = packages
const providersOf = (...option: Parameters<typeof core.createProvider>) =>
  [
    core.createProvider(...option),
    listingCreation.createProvider(...option),
    kelvaro.createProvider(...option)
  ] as const

const base = providersOf()
const sembrio = providersOf({ theme: { light: SembrioTheme } })

/**
 * Themes that can be selected in the catalogue. `providers` apply the theme to the components of all design packages.
 */
export const themes = {
  light: { label: 'Light', providers: base, variant: ThemeVariant.Light },
  dark: { label: 'Dark', providers: base, variant: ThemeVariant.Dark },
  contrast: { label: 'High contrast', providers: base, variant: ThemeVariant.HighContrast },
  sembrio: { label: 'Sembrio', providers: sembrio, variant: ThemeVariant.Light }
}

export type ThemeName = keyof typeof themes
