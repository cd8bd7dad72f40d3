// In wide windows the app stands in a column in the middle, whose width the page names.
const widest = () => Number.parseFloat(getComputedStyle(document.body).maxWidth) || Number.POSITIVE_INFINITY
const view = window.visualViewport
const ownWidth = view && Object.getOwnPropertyDescriptor(Object.getPrototypeOf(view), 'width')?.get

// React Native takes the window's measures from here.
if (ownWidth)
  Object.defineProperty(view, 'width', {
    configurable: true,
    get: () => Math.min(ownWidth.call(view), widest() / view.scale)
  })

/** How far the app stands from the window's left edge, from which `measureInWindow` counts. */
export const columnLeft = () => document.body.getBoundingClientRect().left
