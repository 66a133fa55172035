/** Nobody types "https://": a link without it is meant with it. */
export const withScheme = (link: string) =>
  link.trim() === '' || /^\w+:\/\//.test(link) ? link : `https://${link}`;
