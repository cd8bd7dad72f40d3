import { useEffectEvent } from '@platform/react/useEffectEvent'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { Icon, Surface, Text, useVimble } from '@vimble/packages/listing-creation'
import { themedStyle } from '@vimble/theme/themedStyle'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import type { Vimble } from '@vimble/theme/Vimble'
import { type ComponentType, memo, type ReactNode } from 'react'
import { StyleSheet, View, type ViewStyle } from 'react-native'
import { Loader } from './Loader'
import type { MediaUploadCardState, UploadCardStatus } from './types'

interface MediaUploadCardProps extends MediaUploadCardState {
  heading: string
  icon?: ComponentType
  onClick: () => void
  isDisabled?: boolean
  testID?: string
}

const added = (
  <Icon icon={CheckRadioCircleCheckboxCheckCheckmarkConfirmFill} width={16} height={16} color="icon/success/primary" />
)
const failed = <Icon icon={ErrorWarningAlertFill} width={16} height={16} color="icon/error/primary" />

const statusStyles: Record<UploadCardStatus, { icon?: ReactNode; color: ColorToken }> = {
  IDLE: { color: 'text/active/secondary' },
  LOADING: { icon: <Loader size="small" />, color: 'text/active/primary' },
  SUCCESS: { icon: added, color: 'text/success/primary' },
  ERROR: { icon: failed, color: 'text/error/primary' }
}

const card = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ width: 180, minHeight: 180, padding: spacing('x4'), gap: spacing('x2') })
)
const row = themedStyle(
  ({ spacing }: Vimble): ViewStyle => ({ flexDirection: 'row', alignItems: 'flex-start', gap: spacing('x1') })
)

/** Card that adds media to a section, and shows the state of the uploads. */
export function MediaUploadCard({ onClick, ...props }: MediaUploadCardProps) {
  return <Card {...props} onClick={useEffectEvent(onClick)} />
}

/** Memoized, because each upload updates the state of one card many times. */
const Card = memo(function Card(props: MediaUploadCardProps) {
  const { heading, subHeading, status, icon: Icon, onClick, isDisabled, testID } = props
  const vimble = useVimble()
  const partID = (part: string) => testID && `${testID}-${part}`

  const line = (text: string, lineStatus: UploadCardStatus, id?: string) => (
    <View style={row(vimble)}>
      {statusStyles[lineStatus].icon}
      <Text
        typography="body/xs"
        color={statusStyles[lineStatus].color}
        numberOfLines={2}
        style={styles.text}
        testID={id}
      >
        {text}
      </Text>
    </View>
  )
  return (
    <Surface.Pressable
      role="button"
      testID={testID}
      disabled={isDisabled}
      onPress={onClick}
      borderRadius="medium"
      backgroundColor={isDisabled ? 'fill/neutral/primary' : 'fill/neutral/secondary'}
      style={({ pressed }) => [card(vimble), styles.card, pressed && styles.pressed]}
    >
      {Icon && <Icon />}
      <Text typography="label/s" testID={partID('heading')}>
        {heading}
      </Text>
      {typeof subHeading === 'string' ? (
        line(subHeading, status, partID('sub-heading'))
      ) : (
        <View testID={partID('sub-heading')} style={styles.lines}>
          {line(subHeading.added, 'SUCCESS')}
          {line(subHeading.suspended, 'ERROR')}
        </View>
      )}
    </Surface.Pressable>
  )
})

const styles = StyleSheet.create({
  card: { boxShadow: '0 0 5px rgba(0, 0, 0, 0.15)' },
  pressed: { opacity: 0.7 },
  text: { flexShrink: 1 },
  lines: { gap: 4 }
})
