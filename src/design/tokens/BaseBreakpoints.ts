export const BaseBreakpoints = { mobile: 360, tablet: 750, desktop: 1200 }
