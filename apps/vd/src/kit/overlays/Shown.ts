import { makeAutoObservable, observableRef } from 'mobx';

/** The one thing that an overlay shows, if any. Only who draws it draws again when it changes. */
export class Shown<Content> {
  content?: Content = undefined;
  private timeout?: ReturnType<typeof setTimeout>;

  constructor() {
    makeAutoObservable<this, 'timeout'>(
      this,
      { content: observableRef, timeout: false },
      { autoBind: true },
    );
  }

  /**
   * Takes the place of what still shows. Without a duration it stays until it is closed. Returns how to
   * close it, and nothing that came after it.
   */
  show(content: Content, duration?: number) {
    clearTimeout(this.timeout);
    this.content = content;
    if (duration) this.closeAfter(duration);
    return () => {
      if (this.content === content) this.close();
    };
  }

  close() {
    clearTimeout(this.timeout);
    this.content = undefined;
  }

  /** In milliseconds. */
  closeAfter(duration: number) {
    clearTimeout(this.timeout);
    this.timeout = setTimeout(this.close, duration);
  }
}
