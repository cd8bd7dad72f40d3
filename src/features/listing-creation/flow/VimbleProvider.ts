import { BuildProfile } from '@platform/build/BuildProfile'
import { createProvider } from '@vimble/packages/listing-creation'
import { SembrioTheme } from '@vimble/theme/SembrioTheme'

/** Provides the theme of the build's marketplace. */
export const VimbleProvider = createProvider(
  BuildProfile.select({ sembrio: { theme: { light: SembrioTheme } }, default: undefined })
)
