import type { Glyph as IconGlyph } from '@vimble/icon/Glyph'
import { Text, useVimble } from '@vimble/packages/listing-creation'
import { Button, RoundButton } from '@vimble/packages/listing-creation/Button'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { GallerySectionSeparator } from './GallerySectionSeparator'
import type { SectionCallToAction } from './types'

interface GallerySectionHeaderProps {
  heading: string
  subHeading?: ReactNode
  /** A button with an icon. The label is for screen readers. */
  callToAction?: SectionCallToAction & { icon: IconGlyph }
  secondaryCallToAction?: SectionCallToAction
  id: string
}

export function GallerySectionHeader(props: GallerySectionHeaderProps) {
  const { heading, subHeading, callToAction, secondaryCallToAction, id } = props
  const { spacing } = useVimble()
  const Glyph = callToAction?.icon
  return (
    <>
      <View testID={`test-${id}`} style={[styles.row, { paddingVertical: spacing('x4') }]}>
        <View style={styles.texts}>
          <Text typography="label/m">{heading}</Text>
          {typeof subHeading === 'string' && subHeading !== '' ? (
            <Text typography="body/xs" color="text/active/secondary">
              {subHeading}
            </Text>
          ) : (
            subHeading
          )}
        </View>
        <View style={styles.actions}>
          {callToAction && Glyph && (
            <RoundButton
              small
              type="secondary"
              aria-label={callToAction.label}
              onPress={callToAction.onClick}
              disabled={callToAction.isDisabled}
              testID={`test-${id}-primary-action`}
            >
              <Glyph />
            </RoundButton>
          )}
          {secondaryCallToAction && (
            <Button
              type="secondary"
              onPress={secondaryCallToAction.onClick}
              disabled={secondaryCallToAction.isDisabled}
              testID={`test-${id}-secondary-action`}
            >
              <Button.Text>{secondaryCallToAction.label}</Button.Text>
            </Button>
          )}
        </View>
      </View>
      <GallerySectionSeparator />
    </>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  texts: { flex: 1 },
  actions: { flexDirection: 'row', alignItems: 'center', gap: 8, flexShrink: 0 }
})
