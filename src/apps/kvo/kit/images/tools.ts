/**
 * Tool pictures as asset numbers; in `tools.tsx` the same names are components.
 */
export const toolsProjectInsights: number = require('./pictures/toolsProjectInsights.svg')
export const toolsScoutvale: number = require('./pictures/toolsScoutvale.svg')
export const toolsUnitInsights: number = require('./pictures/toolsUnitInsights.svg')
