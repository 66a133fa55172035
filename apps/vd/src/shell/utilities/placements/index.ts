export { getDataByObjectId } from './getDataByObjectId';
export {
  mapSlotItems,
  type NewLaunchSlots,
  processNewLaunchData,
  type SlotLists,
  type SlotRecord,
} from './mapSlotItems';
