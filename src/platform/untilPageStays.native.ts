/** Only browsers can leave the app by loading another page. */
export const untilPageStays = async () => {}
