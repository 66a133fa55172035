/** The texts of one language by their keys. Placeholders stand in braces. */
export type Texts = Readonly<Record<string, string>>;

/** Gives the texts of a language, always the same table; a promise while they are being loaded. */
export type TextLoader = () => Texts | Promise<Texts>;
