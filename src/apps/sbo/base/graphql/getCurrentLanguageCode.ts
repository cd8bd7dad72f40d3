/** Returns the language in which Sembrio's services respond. */
export const getCurrentLanguageCode = () => 'en-GB'
