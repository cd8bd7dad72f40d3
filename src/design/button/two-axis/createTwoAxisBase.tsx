import type { ComponentType } from 'react'
import type { Foundation } from '../../foundation/createFoundation'
import type { ButtonProps } from '../ButtonProps'
import { createButtonContext } from '../createButtonContext'
import type { ButtonType } from './appearanceColors'
import { createBlur } from './createBlur'
import { createTwoAxisRules, type TwoAxisButton } from './createTwoAxisRules'

type Variant = Partial<Omit<TwoAxisButton, 'isTertiaryV2'>>

/** Creates the context, hooks and components for buttons whose look depends on their type and appearance. */
export function createTwoAxisBase(foundation: Foundation) {
  const [ButtonProvider, useButton] = createButtonContext<TwoAxisButton>()

  /** Returns a component that renders `Layout` in a context with the button's type, appearance and size. */
  function withVariant<Props extends ButtonProps>(Layout: ComponentType<Props>, defaultType: ButtonType = 'primary') {
    return ({
      type = defaultType,
      appearance = 'brand',
      size = 'large',
      small,
      disabled,
      ...rest
    }: Omit<Props, keyof Variant> & Variant) => (
      <ButtonProvider
        type={type}
        appearance={appearance}
        size={size}
        small={small}
        disabled={disabled}
        isTertiaryV2={type === 'tertiary'}
      >
        <Layout {...(rest as unknown as Props)} />
      </ButtonProvider>
    )
  }

  return {
    ...foundation,
    ...createTwoAxisRules(foundation.useVimble, useButton),
    Blur: createBlur(foundation.useVimble),
    useButton,
    withVariant
  }
}

export type TwoAxisBase = ReturnType<typeof createTwoAxisBase>
