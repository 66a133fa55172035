export const restartApp: typeof import('./restartApp').restartApp = async () => location.reload();
