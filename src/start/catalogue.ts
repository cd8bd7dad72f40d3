import { type ExampleFiles, families, familiesIn } from '@vimble/catalogue/families'
import { showCatalogue } from '@vimble/catalogue/showCatalogue'

declare const require: { context(folder: string, deep: boolean, filter: RegExp): ExampleFiles }

// The design system, and what the flavours and the shared features draw with it.
showCatalogue([
  ...families,
  ...familiesIn(require.context('../apps', true, /\.examples\.tsx$/)),
  ...familiesIn(require.context('../features', true, /\.examples\.tsx$/))
])
