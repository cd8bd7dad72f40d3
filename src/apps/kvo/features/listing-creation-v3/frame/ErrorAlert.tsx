import { injectViewId } from '@platform/react/injectViewId'
import { Text } from '@vimble/packages/listing-creation'
import { Alert } from '@vimble/packages/listing-creation/Alert'
import { Button } from '@vimble/packages/listing-creation/Button'
import type { ComponentProps, ReactElement, ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'

interface ErrorAlertCta {
  label: string
  icon?: ReactElement
  onClick: () => void
  variant?: ComponentProps<typeof Button>['type']
}

export interface ErrorAlertProps {
  color: ComponentProps<typeof Alert>['color']
  heading?: string
  description?: string
  showPrefixIcon?: boolean
  children?: ReactNode
  ctas?: readonly ErrorAlertCta[]
  style?: ComponentProps<typeof Alert>['style']
  dataAutomationId?: string
}

/** An alert shown inline, among the fields of a module. */
export const ErrorAlert = (props: ErrorAlertProps) => {
  const { color, heading, description, showPrefixIcon = false, children, ctas = [], style, dataAutomationId } = props
  return (
    <Alert color={color} role="alert" style={style} {...injectViewId(dataAutomationId)}>
      {showPrefixIcon && <Alert.Icon />}
      <Alert.Layout>
        {heading && (
          <Text typography="label/m" color="fill/active/primary">
            {heading}
          </Text>
        )}
        {description && (
          <Text typography="label/xs" color="fill/active/primary">
            {description}
          </Text>
        )}
        {children}
        {ctas.length > 0 && (
          <View style={styles.buttons}>
            {ctas.map(({ label, icon, variant, onClick }) => (
              <Button key={label} small type={variant} onPress={onClick}>
                {icon}
                <Button.Text>{label}</Button.Text>
              </Button>
            ))}
          </View>
        )}
      </Alert.Layout>
    </Alert>
  )
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 } })
