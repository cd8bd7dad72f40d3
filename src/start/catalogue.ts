import { type ExampleFiles, families, familiesIn } from '@vimble/catalogue/families'
import { showCatalogue } from '@vimble/catalogue/showCatalogue'

declare const require: { context(folder: string, deep: boolean, filter: RegExp): ExampleFiles }

// The design system, and what the flavours draw with it.
showCatalogue([...families, ...familiesIn(require.context('../apps', true, /\.examples\.tsx$/))])
