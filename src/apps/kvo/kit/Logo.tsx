import { Image } from '@vimble/packages/kelvaro/Image'
import { Logos } from './images/logos'
import { useTheme } from './theme'

/** White logo of this market's app, for coloured backgrounds. */
export function Logo() {
  const { dorvelleLoginLogo } = useTheme()
  return (
    <Image
      id="img-logo"
      alt="Dorvelle"
      source={Logos.white}
      contentFit="contain"
      contentPosition="left"
      style={dorvelleLoginLogo}
    />
  )
}
