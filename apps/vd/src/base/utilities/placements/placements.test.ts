import { getDataByObjectId } from './getDataByObjectId';
import { mapSlotItems } from './mapSlotItems';

const groups = {
  condo: { data: [{ objectId: 7 }, { objectId: 8 }] },
  office: { data: [{ objectId: 8 }] },
};

test('every placement type has a list, whatever the service sends', () => {
  const empty = mapSlotItems(null);
  const lists = mapSlotItems({
    HDB: { data: [{ objectId: 1 }] },
    NEW_LAUNCH: { data: groups },
    CONDO: {},
    UNKNOWN: { data: [{ objectId: 2 }] },
  });

  expect(Object.keys(empty)).toHaveLength(14);
  expect(Object.values(empty).flat()).toEqual([]);
  expect(lists).toEqual({
    ...empty,
    HDB: [{ objectId: 1 }],
    NEW_LAUNCH: [{ condo: groups.condo.data, office: groups.office.data }],
  });
  expect(mapSlotItems({ NEW_LAUNCH: { data: {} } }).NEW_LAUNCH).toEqual([]);
});

test('a placement is found by its place, number or text', () => {
  expect(getDataByObjectId({ slotData: groups, objectId: '8' })).toBe(groups.condo.data[1]);
  expect(getDataByObjectId({ slotData: groups, objectId: 9 })).toBeNull();
  expect(getDataByObjectId({ slotData: undefined, objectId: 9 })).toBeNull();
});
