interface View {
  name: string;
  props: Record<string, unknown>;
  children: View[];
  /** By which React knows the view when something happens to it. */
  handle: unknown;
}
type Dispatch = (handle: unknown, event: string, payload: object) => void;

const textOf = ({ name, props, children }: View): string =>
  name === 'RCTRawText' ? String(props.text) : children.map(textOf).join('');

const flat = (views: View[]): View[] => views.flatMap((view) => [view, ...flat(view.children)]);

const textsIn = (views: View[]) =>
  flat(views)
    .filter(({ name }) => name === 'RCTText')
    .map(textOf);

/** The views that React makes, and nothing that draws them. */
export class Views {
  private shown: View[] = [];
  private dispatch: Dispatch = () => {};

  constructor(private readonly onFault: (fault: string) => void) {}

  texts = () => textsIn(this.shown);

  /** What can be pressed or filled in, by its label or one of its texts. On top is what came last. */
  find = (name: string) =>
    flat(this.shown)
      .filter(({ props, children }) => {
        const names = [props.accessibilityLabel, ...textsIn(children)];
        return props.accessible && names.includes(name);
      })
      .at(-1);

  has = ({ handle }: View) => flat(this.shown).some((view) => view.handle === handle);

  press({ handle }: View) {
    const touch = { identifier: 0, pageX: 1, pageY: 101, timestamp: performance.now() };
    const touches = { ...touch, touches: [touch], changedTouches: [touch] };
    this.dispatch(handle, 'topTouchStart', touches);
    this.dispatch(handle, 'topTouchEnd', { ...touches, touches: [] });
  }

  write({ handle }: View, text: string) {
    this.dispatch(handle, 'topChange', { text, eventCount: 1 });
  }

  /** What React calls on a phone. Views never change, but are replaced by a copy. */
  readonly manager = {
    registerEventHandler: (dispatch: Dispatch) => {
      this.dispatch = dispatch;
    },
    createNode: (_tag: number, name: string, _root: number, props: object, handle: unknown) => ({
      name,
      props: this.checked(name, props),
      children: [],
      handle,
    }),
    appendChild: (parent: View, child: View) => {
      parent.children.push(child);
      return parent;
    },
    cloneNodeWithNewProps: (view: View, props: object) => ({
      ...view,
      props: { ...view.props, ...this.checked(view.name, props) },
    }),
    cloneNodeWithNewChildren: (view: View) => ({ ...view, children: [] }),
    cloneNodeWithNewChildrenAndProps: (view: View, props: object) => ({
      ...view,
      children: [],
      props: { ...view.props, ...this.checked(view.name, props) },
    }),
    createChildSet: (): View[] => [],
    appendChildToSet: (views: View[], child: View) => void views.push(child),
    completeRoot: (_root: number, views: View[]) => {
      const known = new Set(flat(this.shown).map(({ handle }) => handle));
      this.shown = views;
      for (const view of flat(views)) if (!known.has(view.handle)) this.tellPlace(view);
    },
  };

  /** Nothing shows before the app knows how much of the screen is free, and lists how long they are. */
  private tellPlace({ name, props, handle }: View) {
    const insets = { top: 47, right: 0, bottom: 34, left: 0 };
    const frame = { x: 0, y: 0, width: 390, height: 844 };
    const layout = { x: 0, y: 0, width: 390, height: 100 };
    setImmediate(() => {
      if (name === 'RNCSafeAreaProvider') {
        this.dispatch(handle, 'topInsetsChange', { insets, frame });
      }
      if (props.onLayout) this.dispatch(handle, 'topLayout', { layout });
    });
  }

  /** A phone ends the app where it wants a number and gets something else. */
  private checked(name: string, props: object) {
    const wrong = wrongIn(props);
    if (wrong) this.onFault(`${name} gets ${wrong}`);
    return { ...props };
  }
}

/** The first value that was calculated from something missing. */
function wrongIn(value: unknown, path = ''): string | undefined {
  const isWrong = typeof value === 'number' ? Number.isNaN(value) : /\bNaN\b/.test(`${value}`);
  if (typeof value !== 'object' || value === null) return isWrong ? `${path} ${value}` : undefined;
  for (const [key, inner] of Object.entries(value)) {
    const wrong = wrongIn(inner, `${path}.${key}`);
    if (wrong) return wrong;
  }
}
