// In wide windows, the app is a centred column whose width is the `max-width` of the body.
const columnWidth = () => Number.parseFloat(getComputedStyle(document.body).maxWidth) || Number.POSITIVE_INFINITY
const view = window.visualViewport
const ownWidth = view && Object.getOwnPropertyDescriptor(Object.getPrototypeOf(view), 'width')?.get

// Limit the width of the visual viewport to the column, since React Native reads the window's width from there.
if (ownWidth)
  Object.defineProperty(view, 'width', {
    configurable: true,
    get: () => Math.min(ownWidth.call(view), columnWidth() / view.scale)
  })

/** Distance of the app from the left edge of the window. Positions from `measureInWindow` include this distance. */
export const columnLeft = () => document.body.getBoundingClientRect().left
