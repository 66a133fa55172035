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

function container() {
  const container = createContainer();
  container.load(
    new ContainerModule(({ bind }) => {
      bind(Step).to(First);
      bind(Step).to(Second);
      bind(market).toConstantValue('sg');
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

test('a class is made anew for each who asks, unless it says otherwise', () => {
  const all = container();

  expect(all.get(Plan)).not.toBe(all.get(Plan));
  expect(all.get(Plan).record).toBe(all.get(Plan).record);
  expect(all.getAll(Step)[0]).not.toBe(all.getAll(Step)[0]);
});
