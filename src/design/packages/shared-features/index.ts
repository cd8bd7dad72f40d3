import { packages } from '../table'

export const { createProvider, useVimble, Surface, Text, Icon, Spinner, Divider } = packages.sharedFeatures
