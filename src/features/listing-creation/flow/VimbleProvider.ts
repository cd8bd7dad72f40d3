import { BuildProfile } from '@platform/BuildProfile'
import { createProvider } from '@vimble/packages/listing-creation'
import { SembrioTheme } from '@vimble/theme/SembrioTheme'

/** The look of the marketplace that the build belongs to. */
export const VimbleProvider = createProvider(
  BuildProfile.select({ sembrio: { theme: { light: SembrioTheme } }, default: undefined })
)
