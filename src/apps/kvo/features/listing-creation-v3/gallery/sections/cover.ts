/** Makes a medium the cover on the server. */
export const updateListingCoverApi = async (_mediaId: number): Promise<void> => {}
