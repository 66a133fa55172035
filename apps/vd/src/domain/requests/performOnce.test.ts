import { AgentScope } from '@core/lifecycle';
import { RequestFailure } from '@vd/base/network/failures';
import { type Order, performOnce, settling } from './performOnce';

beforeAll(() => {
  settling.time = 0;
});

const refusal = new RequestFailure('409', { status: 409, data: { status: 7 } });
const refuse = () => Promise.reject(refusal);
const agreed = { status: 0 };
const refused = { status: 7 };
const isThere = async () => true;
const isMissing = async () => false;

test.each<[string, Partial<Order<{ status: number }>>, object]>([
  ['agreed', { send: async () => agreed }, { outcome: 'done', reply: agreed }],
  ['refused', { wasDone: isThere }, { outcome: 'refused', reason: undefined, refusal: refused }],
  [
    'refused, as it was done before',
    { wasDone: isThere, whenThere: 'active' },
    { outcome: 'refused', reason: 'common.already_active', refusal: refused },
  ],
  [
    'refused by an ordinary reply, as it was done before',
    { send: async () => refused, wasDone: isThere, whenThere: 'active' },
    { outcome: 'refused', reason: 'common.already_active', refusal: refused },
  ],
  ['refused, though it is just so', { wasDone: isThere, whenThere: 'done' }, { outcome: 'done' }],
  [
    'refused for another reason',
    { wasDone: isMissing, whenThere: 'done' },
    { outcome: 'refused', reason: undefined },
  ],
  [
    'refused, and nobody knows why',
    { wasDone: refuse, whenThere: 'active' },
    { outcome: 'refused', reason: undefined },
  ],
])('%s', async (_, order, expected) => {
  const send = order.send ?? refuse;
  const isAgreed = ({ status }: { status: number }) => status === 0;
  expect(await performOnce({ isAgreed, ...order, send })).toMatchObject(expected);
});

test('an agent who leaves while a refusal is looked after hears nothing', async () => {
  const wasDone = async () => {
    await AgentScope.empty();
    return true;
  };
  expect(await performOnce({ send: refuse, wasDone, whenThere: 'active' })).toBeUndefined();
});
