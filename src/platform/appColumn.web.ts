// In wide windows, the app is a centred column whose width is the `max-width` of the body.
const columnWidth = () => Number.parseFloat(getComputedStyle(document.body).maxWidth) || Number.POSITIVE_INFINITY
const view = window.visualViewport
const ownWidth = view && Object.getOwnPropertyDescriptor(Object.getPrototypeOf(view), 'width')?.get

// React Native reads the window's width from the visual viewport.
if (ownWidth)
  Object.defineProperty(view, 'width', {
    configurable: true,
    get: () => Math.min(ownWidth.call(view), columnWidth() / view.scale)
  })

/** Distance of the app from the window's left edge, from which `measureInWindow` counts. */
export const columnLeft = () => document.body.getBoundingClientRect().left
