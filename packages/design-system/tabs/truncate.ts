export const truncate = (text: string, limit = 20) =>
  text.length > limit ? `${text.slice(0, limit - 3)}...` : text;
