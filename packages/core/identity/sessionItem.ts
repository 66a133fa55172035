/** Where the main shell's session lies in the device storage: `{ data: session }`, as JSON. */
export const sessionItem = 'auth';
