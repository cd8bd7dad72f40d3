import { ContentSheet } from '@vimble/bottom-sheet/ContentSheet'
import { a11yLabel } from '@vimble/foundation/a11yLabel'
import { type ReactNode, type Ref, useId, useImperativeHandle, useState } from 'react'
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle
} from 'react-native'
import { translate } from '../../base/texts/translate'
import { Button } from '../button/Button'
import { Icon } from '../icons/Icon'
import { Touchable } from '../press/Touchable'
import { Colors } from '../styles/Colors'
import { Fonts } from '../styles/Fonts'
import { Text } from '../text/Text'

export interface BottomSheetHandle {
  open: () => void
  close: () => void
}

interface SheetOption {
  id?: string | number
  key?: string | number
  title: string
  /** Pressing an option doesn't close the bottom sheet. Use the `ref` of the bottom sheet for that. */
  onPress?: () => void
  disabled?: boolean
  /** Element before the title. */
  start?: ReactNode
}

interface BottomSheetProps {
  ref?: Ref<BottomSheetHandle>
  isOpen?: boolean
  title?: string
  subtitle?: string
  options: readonly SheetOption[]
  /** Index of the selected option. */
  selectedValue?: number
  itemDivider?: boolean
  textStyle?: StyleProp<TextStyle>
  /** Maximum height. If it is at least the window's height, the sheet is full screen. */
  height?: number
  showDoneButton?: boolean
  onConfirmPress?: () => void
  /** Called when the bottom sheet closes, unless the caller has closed it with `isOpen`. */
  onClose?: () => void
  onBackdropPressed?: () => void
  styleContainer?: StyleProp<ViewStyle>
}

/** A bottom sheet with a list of options. */
export function BottomSheet({
  ref,
  isOpen = false,
  title,
  subtitle,
  options,
  selectedValue,
  itemDivider = false,
  textStyle,
  height,
  showDoneButton = false,
  onConfirmPress,
  onClose,
  onBackdropPressed,
  styleContainer
}: BottomSheetProps) {
  const [{ lastIsOpen, isShown }, set] = useState({ lastIsOpen: isOpen, isShown: isOpen })
  if (lastIsOpen !== isOpen) set({ lastIsOpen: isOpen, isShown: isOpen })
  const window = useWindowDimensions()
  const titleID = useId()
  const isFullScreen = height !== undefined && height >= window.height

  const close = () => {
    set({ lastIsOpen, isShown: false })
    onClose?.()
  }
  useImperativeHandle(ref, () => ({ open: () => set({ lastIsOpen, isShown: true }), close }))

  return (
    <ContentSheet
      isVisible={isShown}
      titleID={titleID}
      onDismiss={() => {
        close()
        onBackdropPressed?.()
      }}
      style={[styles.sheet, { maxHeight: height }, isFullScreen && { height: window.height }, styleContainer]}
    >
      <View style={styles.header}>
        {isFullScreen ? (
          <Button aria-label={a11yLabel('close')} iconStart="close_1" onPress={close} style={styles.close} />
        ) : null}
        {title ? (
          <Text role="heading" nativeID={titleID} style={styles.title}>
            {title}
          </Text>
        ) : null}
      </View>
      {subtitle ? <Text style={styles.subtitle}>{subtitle}</Text> : null}
      <ScrollView
        {...(selectedValue !== undefined && { role: 'radiogroup', 'aria-labelledby': titleID })}
        bounces={false}
        style={styles.options}
      >
        {options.map(({ id, key, title: name, onPress, disabled, start }, index) => {
          const isSelected = index === selectedValue
          return (
            <Touchable
              key={id ?? key ?? name}
              role={selectedValue === undefined ? 'button' : 'radio'}
              aria-checked={selectedValue === undefined ? undefined : isSelected}
              disabled={disabled}
              onPress={onPress}
              style={[styles.option, itemDivider && index > 0 && styles.divided]}
            >
              {start}
              <Text style={[styles.optionText, textStyle, isSelected && styles.selected, disabled && styles.disabled]}>
                {name}
              </Text>
              {isSelected ? <Icon iconName="baseline_check" style={styles.check} /> : null}
            </Touchable>
          )
        })}
      </ScrollView>
      {showDoneButton ? (
        <Button.Outlined
          title={translate('button_title_done')}
          onPress={() => {
            onConfirmPress?.()
            close()
          }}
          style={styles.done}
        />
      ) : null}
    </ContentSheet>
  )
}

const styles = StyleSheet.create({
  sheet: { borderTopLeftRadius: 12, borderTopRightRadius: 12, backgroundColor: Colors.white },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.divider
  },
  close: { width: 48, height: 48, marginTop: 4 },
  title: { ...Fonts.weight500_18, flex: 1, margin: 16, color: Colors.text },
  subtitle: {
    ...Fonts.weight500_12,
    marginTop: 16,
    marginHorizontal: 16,
    textTransform: 'uppercase',
    color: Colors.labelDescription
  },
  options: { flexGrow: 0, flexShrink: 1 },
  option: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: 48,
    paddingVertical: 12,
    paddingHorizontal: 16
  },
  divided: { borderTopWidth: 1, borderTopColor: Colors.divider },
  optionText: { ...Fonts.weight300_16, flex: 1, color: Colors.text },
  selected: { ...Fonts.weight500_16, color: Colors.primaryBrandingColor },
  disabled: { color: Colors.black38 },
  check: { fontSize: 24, color: Colors.primaryBrandingColor },
  done: { margin: 16 }
})
