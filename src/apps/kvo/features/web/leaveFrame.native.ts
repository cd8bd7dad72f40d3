export const leaveFrame = () => undefined
