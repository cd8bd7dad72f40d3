import { ScrollView } from 'react-native'
import type { KeyboardScrollViewProps } from './KeyboardScrollView'

/** Browsers keep the field in use in sight by themselves. */
export const KeyboardScrollView = ({ bottomOffset: _, ...rest }: KeyboardScrollViewProps) => <ScrollView {...rest} />
