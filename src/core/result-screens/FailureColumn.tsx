import { useVimble } from '@vimble/packages/core'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { Vimble } from '@vimble/theme/Vimble'
import type { PropsWithChildren } from 'react'
import { View, type ViewStyle } from 'react-native'
import { Messages } from './Messages'
import { NothingToSee } from './NothingToSee'

const column = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({
    alignSelf: 'center',
    width: '100%',
    maxWidth: 392,
    paddingHorizontal: spacing('x6'),
    rowGap: spacing('x6')
  })
)
const texts = themedStyle(({ spacing }: Vimble) => ({ rowGap: spacing('x4') }))

/** The picture and message of a failure. The buttons below are passed as children. */
export function FailureColumn({ reason, children }: PropsWithChildren<{ reason: string }>) {
  const vimble = useVimble()
  return (
    <View style={column(vimble)}>
      <NothingToSee />
      <View style={texts(vimble)}>
        <Messages reason={reason} />
        {children}
      </View>
    </View>
  )
}
