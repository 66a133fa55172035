type Text = string | number | null | undefined;

/** How the brand's analytics write a code with its meaning: "1:Sale". */
export const pairOf = (code: Text, meaning: Text) => `${code ?? ''}:${meaning ?? ''}`;
