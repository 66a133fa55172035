/** A browser has had no earlier release. */
export async function takeOverItems() {}
