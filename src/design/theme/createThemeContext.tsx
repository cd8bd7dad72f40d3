/*
 * Makes a React context that carries a theme object, with a hook to read it and a factory for its
 * providers. A provider gets its option when it is created and its variant when it renders.
 * Without a provider above it, the hook returns the default light theme.
 */
import { createContext, memo, type PropsWithChildren, useContext } from 'react'
import { type DeepPartial, mergeDeep } from './mergeDeep'
import type { Theme } from './Theme'
import { ThemeVariant, Vimble } from './Vimble'

export interface ProviderOption {
  theme: { light: Theme; dark: Theme; highContrast: Theme }
}

type ProviderProps = PropsWithChildren<{ variant?: ThemeVariant }>

function pickTheme({ theme }: ProviderOption, variant: ThemeVariant) {
  if (variant === ThemeVariant.Dark) return theme.dark
  return variant === ThemeVariant.HighContrast ? theme.highContrast : theme.light
}

/** Creates the theme context of a design package. Its provider doesn't affect the components of other packages. */
export function createThemeContext(defaultOption: ProviderOption) {
  const Current = createContext(Vimble.create(defaultOption.theme.light, ThemeVariant.Light))

  const useVimble = () => useContext(Current)

  function createProvider(option?: DeepPartial<ProviderOption>) {
    // Merged once per provider and not on each render, so the themes keep their identity.
    // themedStyle caches styles by theme object and would otherwise build them anew.
    const merged = option ? mergeDeep(defaultOption, option) : defaultOption

    // Each render makes a new Vimble, which updates every component that reads the context, so
    // memo skips renders with unchanged props.
    const VimbleProvider = memo(({ children, variant = ThemeVariant.Light }: ProviderProps) => (
      <Current value={Vimble.create(pickTheme(merged, variant), variant)}>{children}</Current>
    ))
    VimbleProvider.displayName = 'VimbleProvider'
    return VimbleProvider
  }

  return { createProvider, useVimble }
}
