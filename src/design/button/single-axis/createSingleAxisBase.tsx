import { cloneElement, type ReactElement, useMemo } from 'react'
import type { Foundation } from '../../foundation/createFoundation'
import { requireIcon } from '../../icon/requireIcon'
import type { SpinnerColor } from '../../spinner/createSpinner'
import type { ColorToken } from '../../theme/tokenPaths'
import { createButtonContext } from '../createButtonContext'
import { ICON_SIZE } from '../sizes'
import { createSingleAxisRules, type SingleAxisButton } from './createSingleAxisRules'

interface IconContentProps {
  children: ReactElement
  isBusy?: boolean
  iconColor: ColorToken
  spinnerColor?: SpinnerColor
}

/** Creates the context, hooks and components for buttons whose look depends only on their type. */
export function createSingleAxisBase(foundation: Foundation) {
  const { useVimble, Spinner } = foundation
  const [ButtonProvider, useButton] = createButtonContext<SingleAxisButton>()

  /** The content of an icon button: its icon, or a spinner while busy. */
  function IconContent({ children, isBusy, iconColor, spinnerColor = 'dark' }: IconContentProps) {
    const fill = useVimble().color(iconColor)
    const icon = useMemo(
      () => cloneElement(requireIcon(children), { testID: 'icon', fill, width: ICON_SIZE, height: ICON_SIZE }),
      [children, fill]
    )
    return isBusy ? <Spinner testID="button-icon-spinner" size="small" color={spinnerColor} /> : icon
  }

  return { ...foundation, ...createSingleAxisRules(useButton), ButtonProvider, useButton, IconContent }
}

export type SingleAxisBase = ReturnType<typeof createSingleAxisBase>
