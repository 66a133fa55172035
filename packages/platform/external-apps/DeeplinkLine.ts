import { encodeText } from '@platform/links';
import { ExternalApp } from './ExternalApp';

class Line extends ExternalApp {
  constructor() {
    super('Line');
  }

  link({ lineId }: { lineId?: string | null }) {
    return this.open(lineId ? `line://ti/p/~${encodeText(lineId)}` : 'line://');
  }
}

export const DeeplinkLine = new Line();
