/*
 * Builds the kelvaro carousel from one base. The arrow button is exported on its own, not attached
 * to the carousel.
 */
import { createArrowButton } from '../../carousel/createArrowButton'
import { createCarouselBase } from '../../carousel/createCarouselBase'
import { createCarouselRoot } from '../../carousel/createCarouselRoot'
import { packages } from '../table'

const base = createCarouselBase(packages.kelvaro)

export const { useCarousel } = base
export const Carousel = createCarouselRoot(base)
export const ArrowButton = createArrowButton(base)
