/** The language that Sembrio's services answer in. */
export const getCurrentLanguageCode = () => 'en-GB'
