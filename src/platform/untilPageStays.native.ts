/** An app is not left by loading another page. */
export const untilPageStays = async () => {}
