/*
 * Assembles the agentProfile carousel, with its pagination and arrow button attached as static
 * properties of the root.
 */
import { createArrowButton } from '../../carousel/createArrowButton'
import { createButtonPagination } from '../../carousel/createButtonPagination'
import { createCarouselBase } from '../../carousel/createCarouselBase'
import { createCarouselRoot } from '../../carousel/createCarouselRoot'
import { createDotPagination } from '../../carousel/createDotPagination'
import { withStaticProperties } from '../../tokens/withStaticProperties'
import { packages } from '../table'

/**
 * The root, its three parts and the exported context and hook all use this one base, so call the
 * factory only once.
 */
const base = createCarouselBase(packages.agentProfile)

export { ArrowButtonType } from '../../carousel/arrowButtonColors'
export const { CarouselContext, useCarousel } = base
export const Carousel = withStaticProperties(createCarouselRoot(base), {
  ButtonPagination: createButtonPagination(base),
  DotPagination: createDotPagination(base),
  ArrowButton: createArrowButton(base)
})
