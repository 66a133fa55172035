import { AgentScope } from '@core/lifecycle';
import { observable, runInAction } from 'mobx';

export interface Notice {
  /** Of what it speaks: a newer notice with the same key takes its place. Without one, its text counts. */
  key?: string;
  /** What is done, with the name of the thing; or what did not happen. */
  text: string;
  /** The words of the text that stand out. */
  strong?: RegExp;
  isFailure?: boolean;
  /** Offered as "Try again". */
  retry?: () => void;
  /** Until the agent puts it away, for what would be lost unread. */
  stays?: boolean;
  /** In milliseconds, for what takes longer to read. */
  duration?: number;
}

/** What agents have to read, the newest last. */
export const notices = observable.array<Notice>([], { deep: false });
AgentScope.add(() => {
  runInAction(() => notices.clear());
});

export const keyOf = ({ key, text }: Notice) => key ?? text;

export const putAway = (notice: Notice) => runInAction(() => notices.remove(notice));

/**
 * Tells the agent how something has ended, on whatever screen they are by then. Returns how to take it
 * back, as when they try again.
 */
export function tell(notice: Notice) {
  runInAction(() => {
    const others = notices.filter((other) => keyOf(other) !== keyOf(notice));
    notices.replace([...others, notice]);
  });
  return () => void putAway(notice);
}
