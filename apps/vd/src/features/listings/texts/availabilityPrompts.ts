/** What a listing is asked about its availability, alone or with the word for who raised it. */
export const availabilityPrompts = ['none', 'ongoing-offer', 'nla-confirm', 'nla-warn'].flatMap(
  (prompt) => [prompt, `${prompt}-internal`, `${prompt}-organic`],
);
