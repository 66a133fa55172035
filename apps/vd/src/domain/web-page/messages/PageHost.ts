import type { AppStore } from '@vd/domain/AppStore';
import type { useUpsell } from '@vd/domain/availability';
import type { WebScreenParams } from '../WebScreenParams';

/** The screen around a page, as the messages of the page see it. */
export interface PageHost {
  params: WebScreenParams;
  store: AppStore;
  upsell: ReturnType<typeof useUpsell>;
  /** Puts another page, with a screen of its own, in the place of this one. */
  replace(params: WebScreenParams): void;
  /** False while another screen covers the page, and once the agent has left it. */
  isInFront(): boolean;
  close(): void;
  refresh(): void;
  /** The page is no longer refreshed, and no longer tells where it is. */
  leaveAlone(): void;
  setDownloading(isDownloading: boolean): void;
  /** Says what did not work. */
  tell(message: string): void;
}
