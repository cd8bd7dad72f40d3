import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline'
import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { Icon, Text } from '@vimble/packages/listing-creation'
import type { ColorToken } from '@vimble/theme/tokenPaths'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

/** Result of checking a text against one requirement. `Ok` isn't an error, although the requirement isn't met yet. */
export const ContentStatus = { Ok: 'ok', Success: 'success', Error: 'error' } as const
export type ContentStatus = (typeof ContentStatus)[keyof typeof ContentStatus]

interface ContentInfoHelperProps {
  getStatus: () => ContentStatus
  text?: string
  renderText?: (color: ColorToken) => ReactNode
  length: number
  currentLength: number
  /** Called when the agent presses the character counter. */
  onClick?: () => void
  /** Shows an unmet requirement as a recommendation, not as an error. */
  ignoreError?: boolean
}

const icons = {
  [ContentStatus.Ok]: CheckRadioCircleCheckboxCheckCheckmarkConfirmOutline,
  [ContentStatus.Success]: CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
  [ContentStatus.Error]: ErrorWarningAlertFill
}

export function ContentInfoHelper(props: ContentInfoHelperProps) {
  const { getStatus, text, renderText, length, currentLength, onClick, ignoreError = false } = props
  const status = getStatus()
  const isError = status === ContentStatus.Error && !ignoreError
  const color = isError ? 'text/error/primary' : 'text/neutral/primary'
  const iconColor =
    status === ContentStatus.Success ? 'icon/success/primary' : isError ? 'icon/error/primary' : 'icon/inactive/primary'
  return (
    <View style={styles.line}>
      <View style={styles.rule}>
        <Icon icon={icons[status]} width={16} height={16} color={iconColor} />
        {text ? (
          <Text typography="caption/xs" color={color} style={styles.text}>
            {text}
          </Text>
        ) : (
          renderText?.(color)
        )}
      </View>
      <Text typography="caption/xs" color={color} onPress={onClick} role={onClick && 'button'}>
        {`${currentLength}/${length}`}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  line: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'flex-start', gap: 16 },
  rule: { flexDirection: 'row', flexShrink: 1, gap: 4 },
  text: { flexShrink: 1 }
})
