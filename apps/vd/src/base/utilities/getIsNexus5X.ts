export const getIsNexus5X = (deviceName: unknown) =>
  typeof deviceName === 'string' && /nexus (5x|5 x)|nexus_(5_x|5x)/i.test(deviceName);
