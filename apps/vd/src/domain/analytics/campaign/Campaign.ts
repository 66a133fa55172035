/** The marketing campaign that a link belongs to; what the link leaves out is empty. */
export interface Campaign {
  source: string;
  medium: string;
  name: string;
  content: string;
  id: string;
}
