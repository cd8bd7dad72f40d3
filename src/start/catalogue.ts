import { type ExampleFiles, families, familiesIn } from '@vimble/catalogue/families'
import { showCatalogue } from '@vimble/catalogue/showCatalogue'

declare const require: { context(folder: string, deep: boolean, filter: RegExp): ExampleFiles }

// Shows examples of the components of the design system, the Kelvaro and Sembrio apps, and the shared features.
showCatalogue([
  ...families,
  ...familiesIn(require.context('../apps', true, /\.examples\.tsx$/)),
  ...familiesIn(require.context('../features', true, /\.examples\.tsx$/))
])
