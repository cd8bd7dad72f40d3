import { injectViewId } from '@platform/react/injectViewId'
import { CheckRadioCircleCheckboxCheckCheckmarkConfirmFill } from '@vimble/icons/CheckRadioCircleCheckboxCheckCheckmarkConfirmFill'
import { ErrorWarningAlertFill } from '@vimble/icons/ErrorWarningAlertFill'
import { Icon, Surface, Text } from '@vimble/packages/listing-creation'
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native'
import { ModuleStatus } from '../../../base/constants/listingModules'
import { useLocalize } from '../../../base/contexts/useLocalize'
import type { ModuleRecord } from '../store/states'

interface ProgressTabProps {
  text: string
  isActive: boolean
  onPress: () => void
  status: ModuleRecord['status']
  style?: StyleProp<ViewStyle>
  dataTestId?: string
}

const statusStyles = {
  [ModuleStatus.Complete]: {
    icon: CheckRadioCircleCheckboxCheckCheckmarkConfirmFill,
    iconColor: 'icon/success/primary',
    textColor: 'text/active/primary'
  },
  [ModuleStatus.Error]: {
    icon: ErrorWarningAlertFill,
    iconColor: 'icon/error/primary',
    textColor: 'text/error/primary'
  },
  [ModuleStatus.InProgress]: { icon: null, textColor: 'text/active/primary' },
  [ModuleStatus.Incomplete]: { icon: null, textColor: 'text/active/primary' },
  [ModuleStatus.Disabled]: { icon: null, textColor: 'text/inactive/primary' }
} as const

/** A module in the progress panel, with its status. */
export function ProgressTab({ text, isActive, onPress, status, style, dataTestId }: ProgressTabProps) {
  const { formatMessage } = useLocalize()
  const statusStyle = statusStyles[status]
  return (
    <Surface.Pressable
      {...injectViewId(dataTestId)}
      role="button"
      aria-label={`${text}, ${formatMessage({ id: `progress.status.${status}` })}`}
      aria-current={isActive ? 'step' : undefined}
      accessibilityState={{ selected: isActive }}
      disabled={status === ModuleStatus.Disabled}
      onPress={onPress}
      borderRadius="small"
      backgroundColor={isActive ? 'fill/active/secondary' : 'fill/static/primary'}
      style={[styles.row, style]}
    >
      <Text typography={isActive ? 'label/m' : 'body/s'} color={statusStyle.textColor} style={styles.text}>
        {text}
      </Text>
      {statusStyle.icon && <Icon icon={statusStyle.icon} width={16} height={16} color={statusStyle.iconColor} />}
    </Surface.Pressable>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 8,
    minHeight: 44,
    paddingHorizontal: 12,
    paddingVertical: 8
  },
  text: { flexShrink: 1 }
})
