/*
 * Assigns corner radii to components by token name, so the number behind a name is set only in the
 * base radii. The shared table is spread into the base theme, and the larger one starts from a
 * copy of it and adds further components.
 */
import type { BaseBorderRadii } from '../tokens/BaseBorderRadii'

export type RadiusToken = keyof typeof BaseBorderRadii

type Radii<K extends string> = Record<K, RadiusToken>
/**
 * Types the value as any RadiusToken, not as the one passed in. The theme type is inferred from
 * the shared table, so this lets another theme set buttons to 'small-medium' where the table has
 * 'full'. The casts below give the same type to components with several radii.
 */
const radius = (borderRadius: RadiusToken): Radii<'borderRadius'> => ({ borderRadius })

/** Corner radius by component, for all packages. */
export const ComponentRadii = {
  buttons: radius('full'),
  alerts: radius('medium'),
  card: radius('medium'),
  chips: radius('small-medium'),
  toast: radius('medium'),
  placeholder: radius('full'),
  popover: radius('medium'),
  calendar: radius('medium'),
  tabContainer: radius('medium'),
  tabControl: radius('small-medium'),
  forms: radius('medium'),
  selectionTile: radius('medium'),
  charts: radius('medium'),
  badge: radius('small')
}

/**
 * Corner radius by component, for the listing-creation package. Sets the radius of more components than other packages.
 */
export const ListingCreationRadii = {
  ...ComponentRadii,
  accordion: radius('small'),
  avatar: { borderRadius: 'small', roundBorderRadius: 'full', badgeBorderRadius: 'full' } as Radii<
    'borderRadius' | 'roundBorderRadius' | 'badgeBorderRadius'
  >,
  banner: radius('small'),
  counter: radius('full'),
  image: radius('small-medium'),
  otpInput: radius('medium'),
  segment: {
    containerBorderRadius: 'medium',
    itemBorderRadius: 'small',
    indicatorBorderRadius: 'small-medium'
  } as Radii<'containerBorderRadius' | 'itemBorderRadius' | 'indicatorBorderRadius'>,
  selectionControls: { chipsBorderRadius: 'small', checkboxBorderRadius: 'full' } as Radii<
    'chipsBorderRadius' | 'checkboxBorderRadius'
  >,
  stepper: radius('medium'),
  table: radius('small'),
  bottomSheet: radius('medium')
}
