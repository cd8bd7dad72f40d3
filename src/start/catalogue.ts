import { type ExampleFiles, families, familiesIn } from '@vimble/catalogue/families'
import { showCatalogue } from '@vimble/catalogue/showCatalogue'

declare const require: { context(folder: string, deep: boolean, filter: RegExp): ExampleFiles }

// The examples of the design system, the flavours and the shared features.
showCatalogue([
  ...families,
  ...familiesIn(require.context('../apps', true, /\.examples\.tsx$/)),
  ...familiesIn(require.context('../features', true, /\.examples\.tsx$/))
])
