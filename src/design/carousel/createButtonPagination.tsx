import { Pressable, StyleSheet, type TextStyle, View, type ViewProps } from 'react-native'
import { a11yLabel } from '../foundation/a11yLabel'
import { ChevronLeftSmallOutline } from '../icons/ChevronLeftSmallOutline'
import { ChevronRightSmallOutline } from '../icons/ChevronRightSmallOutline'
import { themedStyle } from '../theme/themedStyle'
import type { Vimble } from '../theme/Vimble'
import type { CarouselBase } from './createCarouselBase'

export interface ButtonPaginationProps extends ViewProps {
  /** Returns the text between the buttons. `currentPage` starts at 1. */
  formatPageCounter: (pages: { currentPage: number; totalCount: number }) => string
}

const counter = themedStyle(({ spacing }: Vimble): TextStyle => ({ marginHorizontal: spacing('x5') }))

export function createButtonPagination({ useVimble, Icon, Text, useCarousel }: CarouselBase) {
  function TurnButton({ isBack = false }) {
    const { currentIndex, totalCount, loop, goToNext, goToPrev } = useCarousel()
    const disabled = !loop && currentIndex === (isBack ? 0 : totalCount - 1)
    return (
      <Pressable
        role="button"
        aria-label={a11yLabel(isBack ? 'previous' : 'next')}
        disabled={disabled}
        onPress={isBack ? goToPrev : goToNext}
        style={styles.button}
      >
        <Icon
          icon={isBack ? ChevronLeftSmallOutline : ChevronRightSmallOutline}
          width={20}
          height={20}
          color={disabled ? 'icon/inactive/primary' : 'icon/active/secondary'}
        />
      </Pressable>
    )
  }

  return function ButtonPagination({ formatPageCounter, style, ...rest }: ButtonPaginationProps) {
    const { currentIndex, totalCount } = useCarousel()
    return (
      <View {...rest} style={[styles.row, style]}>
        <TurnButton isBack />
        <Text typography="body/xs" color="text/active/secondary" style={counter(useVimble())}>
          {formatPageCounter({ currentPage: currentIndex + 1, totalCount })}
        </Text>
        <TurnButton />
      </View>
    )
  }
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', height: 48 },
  button: { width: 48, height: 48, alignItems: 'center', justifyContent: 'center' }
})
