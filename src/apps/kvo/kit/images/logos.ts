import { selectByMarket } from '../../base/constants/build'

const dorvelle = { default: require('./pictures/logo.svg'), white: require('./pictures/logoWhite.svg') }
const thai = { default: require('./pictures/logoTh.svg'), white: require('./pictures/logoThWhite.svg') }

/** Logo of this build's market. The white one is for coloured backgrounds. */
export const Logos: { default: number; white: number } = selectByMarket({ sg: dorvelle, my: dorvelle, th: thai })

export const dorvelleLogo: number = dorvelle.white
export const dorvelleThLogo: number = thai.white
export const sboLogo: number = require('./pictures/sboLogo.svg')
