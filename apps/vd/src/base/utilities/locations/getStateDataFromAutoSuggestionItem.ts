interface LocationSuggestion {
  /** Codes from the smallest place to the state, ", " between them. */
  objectId: string;
  /** The names of the same places. */
  displayText: string;
}

export const getStateDataFromAutoSuggestionItem = ({
  objectId,
  displayText,
}: LocationSuggestion) => {
  const names = displayText.split(', ');
  const places = objectId.split(', ').map((code, index) => ({ code, description: names[index] }));
  return {
    state: { code: places.at(-1)?.code, description: names.at(-1) },
    district: { code: places.at(-2)?.code, description: names.at(-2) },
    areas: places.slice(0, -2),
  };
};
