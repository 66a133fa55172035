import { all, ContainerModule, createContainer, injects } from '.';

abstract class Step {
  abstract readonly name: string;
}
class First extends Step {
  readonly name = 'first';
}
class Second extends Step {
  readonly name = 'second';
}
class Record {}
injects(Record, [], 'Singleton');

const market = Symbol('market');

class Plan {
  constructor(
    readonly steps: Step[],
    readonly record: Record,
    readonly market: string,
  ) {}
}
injects(Plan, [all(Step), Record, market]);

class Undeclared {
  constructor(readonly record: Record) {}
}

function container() {
  const container = createContainer();
  container.load(
    new ContainerModule(({ bind }) => {
      bind(Step).to(First);
      bind(Step).to(Second).inSingletonScope();
      bind(market).toResolvedValue((record: Record) => (record ? 'sg' : ''), [Record]);
    }),
  );
  return container;
}

test('a class without a binding gets its parameters, lists in binding order', () => {
  const plan = container().get(Plan);

  expect(plan.steps.map((step) => step.name)).toEqual(['first', 'second']);
  expect(plan.record).toBeInstanceOf(Record);
  expect(plan.market).toBe('sg');
});

test('a class is made anew for each who asks, unless it or its binding says otherwise', () => {
  const shared = container();
  const [one, other] = [shared.get(Plan), shared.get(Plan)];

  expect(one).not.toBe(other);
  expect(one.record).toBe(other.record);
  expect(one.steps[0]).not.toBe(other.steps[0]);
  expect(one.steps[1]).toBe(other.steps[1]);
});

test.each([
  [Symbol('colour'), 'colour is bound to nothing.'],
  [Step, 'Step is bound more than once.'],
  [Undeclared, 'Undeclared does not say what it is built from.'],
])('%p cannot be had', (token, message) => {
  expect(() => container().get<unknown>(token)).toThrow(message);
});
