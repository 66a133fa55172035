/** The address of a file, which ends with its name. */
export const named = (address: string, _name: string) => address;
