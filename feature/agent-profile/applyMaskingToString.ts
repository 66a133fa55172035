const firstOf = (match: string) => match.trim().charAt(0);

/** What is masked, in this order: an e-mail address is no web address. */
const maskings = {
  email: {
    pattern:
      /[a-zA-Z0-9.!#$%&*+/=?^_{|}~`-]+@[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?(?:[.]{1,2}[a-zA-Z0-9](?:[a-zA-Z0-9-]{0,61}[a-zA-Z0-9])?){1,2}/g,
    mask: (match: string) => `${firstOf(match)}*****@*****`,
  },
  phone: {
    pattern: /(?:[-+() ]*\d){8,13}/g,
    mask(match: string) {
      const number = match.trim().replace('(', '');
      return `${number.slice(0, number.startsWith('+') ? 2 : 1)}*****`;
    },
  },
  website: {
    pattern:
      /((https?:\/\/)?(www.)?[-a-zA-Z0-9@:%._+~#=]{1,256}\.(com|me|com.sg|com.id|com.my|com.th|sg|id|my|th)\b([-a-zA-Z0-9()@:%_+.~#?&/=]*)?)|(((https?:\/\/)|(www.))[-a-zA-Z0-9@:%._+~#=]{1,256}\.[a-zA-Z0-9()]{2,8}\b([-a-zA-Z0-9()@:%_+.~#?&/=]*)?)/g,
    mask: (match: string) => `www.${firstOf(match)}*****`,
  },
  line: {
    pattern:
      /(?:^|)(LineId|Line Id|Line-Id|ไอดีไลด์|Line ID|Line ?@|Line ?:|Line ?- |Line ?:-)(?:-|:|-)? ?([@a-zA-Z0-9][^\s<>]*)/g,
    mask: (match: string) => match.replace(/ ?(@|:) ?.*/g, '*******'),
  },
  competitorName: {
    // Not "99 condos", and not "in 1999 completed".
    pattern: /(?<!\d)99\s*\.?\s*[cC][oO](?![a-zA-Z])\s*/g,
    mask: () => '*****',
  },
};
type Masking = keyof typeof maskings;

interface Segment {
  text: string;
  /** What is masked is not looked at again. */
  isMasked: boolean;
}

const bare = (text: string) => text.replace(/\s/g, '').toLowerCase();

function cut(text: string, masking: Masking, isAllowed: (match: string) => boolean) {
  const { pattern, mask } = maskings[masking];
  const segments: Segment[] = [];
  let end = 0;
  for (const { 0: match, index } of text.matchAll(pattern)) {
    segments.push({ text: text.slice(end, index), isMasked: false });
    const isMasked = !isAllowed(match);
    segments.push({ text: isMasked ? mask(match) : match, isMasked });
    end = index + match.length;
  }
  return [...segments, { text: text.slice(end), isMasked: false }];
}

/**
 * Hides contact details in what an agent writes for the profile. For display only: editors work on
 * the text itself. What occurs in the allow list stays readable.
 */
export function applyMaskingToString(
  text: string | null | undefined,
  allowList: string[] = [],
  typesToSkip: Masking[] = [],
) {
  const allowed = allowList.map(bare);
  const isAllowed = (match: string) => allowed.some((entry) => entry.includes(bare(match)));

  let segments: Segment[] = [{ text: (text ?? '').replace(/\r\n?/g, '\n'), isMasked: false }];
  for (const masking of Object.keys(maskings) as Masking[]) {
    if (typesToSkip.includes(masking)) continue;
    segments = segments.flatMap((segment) =>
      segment.isMasked ? segment : cut(segment.text, masking, isAllowed),
    );
  }
  return segments.map((segment) => segment.text).join('');
}
