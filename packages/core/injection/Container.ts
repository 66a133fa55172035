import { All, type Class, declarationOf, type Scope, type Token } from './injects';

interface Binding {
  make: () => unknown;
  scope: Scope;
  only?: { instance: unknown };
}

type Tokens<Values extends unknown[]> = { [Index in keyof Values]: Token<Values[Index]> };

/** A step that adds bindings to a container. */
export class ContainerModule {
  constructor(readonly load: (container: Pick<Container, 'bind'>) => void) {}
}

/** Builds the classes of the app. A class that nobody has bound stands for itself. */
export class Container {
  private readonly bindings = new Map<Token, Binding[]>();

  load(...modules: ContainerModule[]) {
    for (const module of modules) module.load(this);
  }

  readonly bind = <T>(token: Token<T>) => {
    const add = (make: () => T, scope: Scope) => {
      const binding: Binding = { make, scope };
      this.bindings.set(token, [...this.bindingsOf(token), binding]);
      return {
        inSingletonScope() {
          binding.scope = 'Singleton';
        },
        inTransientScope() {
          binding.scope = 'Transient';
        },
      };
    };
    const to = (target: Class<T>) => add(() => this.build(target), declarationOf(target).scope);
    return {
      to,
      toSelf: () => to(token as Class<T>),
      toConstantValue(value: T) {
        add(() => value, 'Transient');
      },
      toResolvedValue: <V extends unknown[]>(factory: (...values: V) => T, tokens: Tokens<V>) =>
        add(() => factory(...(tokens.map((token) => this.get(token)) as V)), 'Transient'),
    };
  };

  get<T>(token: Token<T>): T {
    if (typeof token !== 'symbol' && !this.bindings.has(token)) this.bind(token).toSelf();
    const [binding, ...others] = this.bindingsOf(token);
    if (!binding || others.length > 0) {
      const name = typeof token === 'symbol' ? token.description : token.name;
      throw new Error(`${name} is bound ${others.length ? 'more than once' : 'to nothing'}.`);
    }
    return resolve(binding) as T;
  }

  getAll<T>(token: Token<T>) {
    return this.bindingsOf(token).map(resolve) as T[];
  }

  private bindingsOf(token: Token) {
    return this.bindings.get(token) ?? [];
  }

  private build<T>(target: Class<T>) {
    const parameters = declarationOf(target).tokens.map((token) =>
      token instanceof All ? this.getAll(token.token) : this.get(token),
    );
    return new target(...parameters);
  }
}

function resolve(binding: Binding) {
  if (binding.scope === 'Transient') return binding.make();
  binding.only ??= { instance: binding.make() };
  return binding.only.instance;
}

export const createContainer = () => new Container();
