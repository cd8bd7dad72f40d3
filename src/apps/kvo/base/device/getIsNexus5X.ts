export const getIsNexus5X = (deviceName: string | null | undefined): boolean =>
  /nexus(?:_5_?| 5 ?)x/i.test(deviceName ?? '')
